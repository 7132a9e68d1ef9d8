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
            Hang();
        }
    }

    protected override void OnCreated() => Hang();

    void Hang()
    {
        Node.SetActive(Range > 0);
        Node.Rect.Offset = new Vector2(0, Display.Height * (1 - Range * Range * (3 - 2 * Range)));
    }
}
