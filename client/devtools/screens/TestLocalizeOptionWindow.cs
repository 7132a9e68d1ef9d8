/*
 * Holds the settings with which a text is shown, and the window that edits them. Open copies Data
 * into the controls, Apply builds a new Data from them, and both Apply and a plain Dismiss close
 * the window and raise Closed. The record is replaced as a whole and not edited, so whoever
 * listens to Closed has to read Data anew.
 */
namespace Pellox.Development;

/// <param name="Alignment">One of <see cref="TextAnchors.Names"/>.</param>
public sealed record LocalizeOptionData(
    int FontSize = 30, int TextAreaWidth = 1300, int TextAreaHeight = 180, int Alignment = 0, bool Wraps = true,
    bool EnableNoBreakingSpace = true, bool UseRichText = false)
{
    /// <summary>
    /// Columns and Rows follow the order of TextAnchors.Names: 7 is LowerCenter, as 7 % 3 = 1 gives
    /// Center and 7 / 3 = 2 gives Lower. An alignment outside 0 to 8 would run past these arrays.
    /// </summary>
    static readonly Align[] Columns = [Align.Left, Align.Center, Align.Right];
    static readonly VerticalAlign[] Rows = [VerticalAlign.Upper, VerticalAlign.Centered, VerticalAlign.Lower];

    /// <summary>The text's parent is its box.</summary>
    /// <param name="isJapanese">Only there blanks stand inside names; an English text has nowhere else to break.</param>
    public void Show(Text text, string words, bool isJapanese)
    {
        (text.Node.Parent!.Rect.Width, text.Node.Parent.Rect.Height) = (TextAreaWidth, TextAreaHeight);
        (text.Size, text.Align, text.VerticalAlign) = (FontSize, Columns[Alignment % 3], Rows[Alignment / 3]);
        (text.Lines, text.Overflows, text.Markup) = (Wraps ? 0 : 1, !Wraps, UseRichText);
        text.Value = EnableNoBreakingSpace && isJapanese ? words.ToNoBreakingSpace() : words;
    }
}

public sealed class TestLocalizeOptionWindow : Component
{
    public TextField fontSizeField = null!;
    public TextField widthField = null!;
    public TextField heightField = null!;
    public Dropdown alignmentDropdown = null!;
    public CommonPushButton wrapToggle = null!;
    public CommonPushButton enableNoBreakingSpaceToggle = null!;
    public CommonPushButton useRichTextToggle = null!;

    /// <summary>
    /// Starts with the defaults, so a text can be shown before the window was ever opened.
    /// </summary>
    public LocalizeOptionData Data { get; private set; } = new();
    public LayoutEvent Closed { get; } = new();

    public void Open()
    {
        Node.SetActive(true);
        (fontSizeField.Value, widthField.Value, heightField.Value) =
            ($"{Data.FontSize}", $"{Data.TextAreaWidth}", $"{Data.TextAreaHeight}");
        alignmentDropdown.Setup(TextAnchors.Names, TextAnchors.Names[Data.Alignment]);
        (wrapToggle.IsOn, enableNoBreakingSpaceToggle.IsOn, useRichTextToggle.IsOn) =
            (Data.Wraps, Data.EnableNoBreakingSpace, Data.UseRichText);
    }

    /// <summary>
    /// The defaults count at once, without Apply, and a Dismiss afterwards keeps them. Open is
    /// called only to refresh the controls; Closed is not raised until the window goes.
    /// </summary>
    public void Reset()
    {
        Data = new();
        Open();
    }

    /// <summary>A field without a number keeps what it had.</summary>
    public void Apply()
    {
        // Data must be replaced before Dismiss, because listeners to Closed read it during that
        // call.
        Data = new(
            Read(fontSizeField, Data.FontSize), Read(widthField, Data.TextAreaWidth), Read(heightField, Data.TextAreaHeight),
            alignmentDropdown.Value, wrapToggle.IsOn, enableNoBreakingSpaceToggle.IsOn, useRichTextToggle.IsOn);
        Dismiss();
    }

    public void Dismiss()
    {
        Node.SetActive(false);
        Closed.Invoke();
    }

    /// <summary>
    /// Zero and negative numbers count as no number too: "0" in the font size field keeps the
    /// earlier 30.
    /// </summary>
    static int Read(TextField field, int otherwise) => int.TryParse(field.Value, out var number) && number > 0 ? number : otherwise;
}
