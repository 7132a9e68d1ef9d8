using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// A place behind a screen. The picture stands still; only a few small spots in it move, so that little is painted again.
/// </summary>
public sealed class Scenery : Graphic
{
    readonly List<Node> glimmers = [];
    PlaceArt? enlivened;
    float share;

    // What it hides is not to be clicked through it.
    public Scenery() => TakesInput = true;

    [Main, AssetFolder("Built-in/Places")]
    public PlaceArt? Place
    {
        get;
        set => Set(ref field, value);
    }

    protected internal override bool IsOpaque => Place?.Picture.IsOpaque ?? false;

    protected override void OnUpdate()
    {
        if (ReferenceEquals(enlivened, Place) && share == Ornaments.Glimmers)
            return;
        (enlivened, share) = (Place, Ornaments.Glimmers);
        glimmers.ForEach(node => node.Destroy());
        glimmers.Clear();
        foreach (var (index, spot) in (Place?.Life ?? []).Index())
        {
            if (glimmers.Count >= (index + 1) * share)
                continue;
            var node = new Node(spot.Kind.ToString(), Node);
            node.SetAsFirstSibling();
            node.Add<Glimmer>().Show(spot, Place!.Picture.Size, glimmers.Count);
            glimmers.Add(node);
        }
    }

    protected internal override SKRect Extent(SKRect area) => Place is null ? SKRect.Empty : area;

    protected internal override void Draw(Brush brush) => brush.DrawSprite(Place!.Picture, brush.Area, Color);
}
