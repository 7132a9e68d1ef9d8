/*
 * Defines the tree that AnalyzeManager builds from markup and InformationComposer turns into
 * nodes. Containers hold further blocks in reading order, while the other records are leaves.
 */
using SkiaSharp;

namespace Korvane.Common.Information;

/// <summary>What stands before the texts of a list.</summary>
public enum MarkerType { None, Rhombus, Dot, Asterisk }

/// <summary>
/// The composer lower-cases these names into states of the headline node, so renaming one means
/// renaming its state.
/// </summary>
public enum HeadlineType { Small, Medium, Big, Red, Yellow, Purple }

/// <summary>A block of an announcement. Texts are rich text already.</summary>
public abstract record AnalyzeBase;

public sealed record AnalyzeText(string Text, MarkerType Marker) : AnalyzeBase;

public sealed record AnalyzeHideline(string Text, HeadlineType Type) : AnalyzeBase;

public sealed record AnalyzeImage(string Url) : AnalyzeBase;

public sealed record AnalyzeLink(string Text, string Href) : AnalyzeBase;

public sealed record AnalyzeLine : AnalyzeBase;

public abstract record AnalyzeContainer(List<AnalyzeBase> Children) : AnalyzeBase;

public sealed record AnalyzeFrame(List<AnalyzeBase> Children) : AnalyzeContainer(Children);

/// <summary>
/// IsNested is true when the list was read inside another one.
/// </summary>
public sealed record AnalyzeUl(List<AnalyzeBase> Children, bool IsNested) : AnalyzeContainer(Children);

public sealed record AnalyzeLi(List<AnalyzeBase> Children) : AnalyzeContainer(Children);

public sealed record AnalyzeTable(List<AnalyzeBase> Children) : AnalyzeContainer(Children);

public sealed record AnalyzeTr(List<AnalyzeBase> Children) : AnalyzeContainer(Children);

/// <summary>
/// AnalyzeManager fills RowSize and ColSize with at least 1, and leaves Color null when bgcolor is
/// missing or unreadable.
/// </summary>
public sealed record AnalyzeCell(
    string Text, bool IsHeader, int RowSize, int ColSize, SKColor? Color, Align Align, VerticalAlign VerticalAlign) : AnalyzeBase;
