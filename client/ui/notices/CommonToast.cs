namespace Pellox.Common;

/// <summary>The resident toast for a line of text. Screens reach it through <see cref="CommonToastMessageExtensions"/>.</summary>
public sealed class CommonToast : BaseToast<CommonToast.RequestDisplayParameter>
{
    public Text titleText = null!;
    public Text contentText = null!;

    /// <summary>Longer words wrap.</summary>
    public float widestText = 860;

    RequestDisplayParameter? shown;
    long shownAt;

    public void ForceEndToast() => Skip();

    /// <summary>
    /// What answers a click, and what its sender has to say anew, takes the place of the present one: nobody should read what the thing
    /// clicked before had to say.
    /// </summary>
    public override void RequestDisplay(RequestDisplayParameter item)
    {
        var isOvertaken = item.UniqueId == shown?.UniqueId ? item.Content != shown.Content : Input.Primary.Phase == PointerPhase.Ended;
        if (isOvertaken && shownAt < Time.Frame)
            Skip();
        base.RequestDisplay(item);
    }

    protected override void Setup(RequestDisplayParameter item)
    {
        (shown, shownAt) = (item, Time.Frame);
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
