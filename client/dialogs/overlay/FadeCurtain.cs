namespace Pellox.Common;

/// <summary>The stage curtain: its object comes down from above the screen.</summary>
[CreatedAtLoad]
public sealed class FadeCurtain : Component, IFade
{
    public float Range
    {
        get;
        set
        {
            field = value;
            Node.SetActive(value > 0);
            Node.Rect.Offset = new Vector2(0, Display.Height * (1 - value * value * (3 - 2 * value)));
        }
    }

    protected override void OnCreated() => Range = Range;
}
