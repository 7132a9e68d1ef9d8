namespace Pellox.Common;

/// <summary>The resident toast for a line of text. Screens reach it through <see cref="CommonToastMessageExtensions"/>.</summary>
public sealed class CommonToast : BaseToast<CommonToast.RequestDisplayParameter>
{
    public Text titleText = null!;
    public Text contentText = null!;

    /// <summary>Longer words wrap.</summary>
    public float widestText = 860;

    public void ForceEndToast() => Skip();

    protected override void Setup(RequestDisplayParameter item)
    {
        titleText.Node.SetActive(item.HasTitleDisplay);
        (titleText.Value, contentText.Value) = (item.Title ?? "", item.Content);
        contentText.Rect.Width = Math.Min(MathF.Ceiling(contentText.PreferredWidth), widestText);
    }

    public sealed class RequestDisplayParameter(string content, string? title = null) : BaseToastParamter
    {
        public string Content => content;
        public string? Title => title;
        public bool HasTitleDisplay => !string.IsNullOrEmpty(title);
    }
}
