namespace Pellox.Common;

public enum ButtonType { Back = 1, Normal1 = 2, Normal2 = 3, Normal3 = 4, Alert = 5, Any = 6, RevarseBack = 7 }

public enum DialogState { Closed = 0, PlayCloseAnimation = 1, Opened = 2, PlayOpenAnimation = 3 }

/// <summary>What a window is opened with. A text that is null stays as the layout has it; an empty one is hidden.</summary>
public class ParametersBase(string? title = null, string? subTitle = null, ButtonParameters[]? buttonParameters = null)
{
    public string? Title { get; set; } = title;
    public string? SubTitle { get; set; } = subTitle;

    /// <summary>The answers to show. Without any, they stay as the layout has them.</summary>
    public ButtonParameters[] ButtonParameters { get; set; } = buttonParameters ?? [];

    /// <summary>The title is plain text, in which tags do not count.</summary>
    public bool UseBuiltinTitleText { get; set; }
}

/// <inheritdoc/>
public sealed class Parameters(
    string? title = null, ButtonParameters[]? buttonParameters = null, int startTabIndex = 0,
    ContentParameters[]? contentParameters = null, string? subTitle = null) : ParametersBase(title, subTitle, buttonParameters)
{
    public Parameters(string? title, ButtonParameters[]? buttonParameters, Node content, string? subTitle = null)
        : this(title, buttonParameters, 0, [new(content)], subTitle) { }

    public int StartTabIndex { get; set; } = startTabIndex;

    /// <summary>One for each tab. Without any, the tabs and pages are those of the layout.</summary>
    public ContentParameters[] ContentParameters { get; set; } = contentParameters ?? [];
}

public sealed class ButtonParameters(ButtonType buttonType, string? labelName = null)
{
    public ButtonType ButtonType => buttonType;
    public string? LabelName { get; private set; } = labelName;

    public void SetLabelNameLocalization(string key) => LabelName = LocalizationText.Get(key);
}

/// <summary>A page of a window, and the caption of its tab. Tabs that share what they show have no page.</summary>
public sealed record ContentParameters(Node? ContentRect, string? Title = null);
