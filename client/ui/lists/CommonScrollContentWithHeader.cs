namespace Pellox.Common;

/// <summary>A heading over something that scrolls, which gives up height if the window would not fit its place.</summary>
public sealed class CommonScrollContentWithHeader : Component
{
    public Text headerText = null!;
    public Node scrollAreaRect = null!;

    /// <summary>What it must fit in; the screen unless given.</summary>
    public Node? baseRect;

    public float offsetY = 20;

    public bool IsFitScrollHeight { get; set; }

    public void Set(string header, bool isFitScrollHeight) => (headerText.Value, IsFitScrollHeight) = (header, isFitScrollHeight);

    public void FitScrollHeight()
    {
        var spare = (baseRect?.Rect.Size.Y ?? Display.Height) - Node.Rect.Size.Y;
        if (spare <= 0)
            scrollAreaRect.Rect.Height = Math.Max(0, scrollAreaRect.Rect.Size.Y + spare - offsetY);
        IsFitScrollHeight = false;
    }

    protected override void OnLateUpdate()
    {
        if (IsFitScrollHeight)
            FitScrollHeight();
    }
}
