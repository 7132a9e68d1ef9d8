namespace Korvane;

/// <summary>A picture book for the tips dialog.</summary>
public class TipsPropertiesBase : Properties
{
    public const string ViewName = "TutorialTipsDialog";

    public string DialogTitle { get; set; } = LocalizationText.Get("Tutorial");
    public virtual string Title { get; set; } = "";
    public ITipsPage[] Pages { get; set; } = [];
    public Action? OnLastPageAction { get; set; }

    /// <summary>It can be closed at any page.</summary>
    public bool IsCommon { get; set; }
}
