/*
 * Gives commands and settings the trimmed cells of one line by column name, and turns a missing
 * required cell or a malformed number into a FormatException that names the place.
 */
using System.Globalization;

namespace Korvane.Engine;

/// <summary>A row of a workbook, read in one language.</summary>
public sealed class StoryRow(Sheet.Line line, string language)
{
    public string Command => this["Command"];
    public string Text => this[language];
    public int Number => line.Number;
    public string Place => line.Place;

    public string this[string column] => line[column].Trim(' ');

    /// <summary>The cell of "Arg1", "Arg2" and so on.</summary>
    public string Arg(int number) => this[$"Arg{number}"];

    public string RequiredArg(int number) => Arg(number) is { Length: > 0 } cell ? cell : throw Mistake($"{Command} needs Arg{number}");

    public float Float(string column, float ifEmpty) => this[column] is { Length: > 0 } cell ? ToFloat(cell) : ifEmpty;

    /// <summary>
    /// The invariant culture reads 1.5 alike on any system. NaN and Infinity can be parsed, so the
    /// finite check turns them away.
    /// </summary>
    public float ToFloat(string cell) => float.TryParse(cell, CultureInfo.InvariantCulture, out var value) && float.IsFinite(value)
        ? value
        : throw Mistake($"{cell} is no number");

    public FormatException Mistake(string what) => new($"{Place}: {what}");
}
