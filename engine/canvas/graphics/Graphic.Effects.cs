using R3;
using SkiaSharp;

namespace Korvane.Engine;

// Between the renderer and what a graphic draws stand its mesh effects and its material.
public abstract partial class Graphic
{
    Mesh? mesh;
    int? lastTreatedState;
    TreatedLook? stamped;
    Action<Brush>? drawUntreated;

    public Material? Material { get => field.OrNull(); set => Set(ref field, value); }

    /// <summary>Changes whenever it would come out differently.</summary>
    internal int State => Material is { } material ? HashCode.Combine(Version, material.Version) : Version;

    internal bool HidesWhatIsBehind => IsOpaque && Color.Alpha == 255 && mesh is null && Material?.Treatment is null;

    internal SKRect ExtentWithEffects(SKRect area) =>
        Material?.Treatment is { } treatment && UntreatedExtent(area, treatment) is { IsEmpty: false } extent
            ? SKRect.Inflate(extent, treatment.Reach, treatment.Reach)
            : UntreatedExtent(area, null);

    internal void DrawWithEffects(Brush brush)
    {
        if (Material?.Treatment is not { } treatment)
        {
            DrawPlainOrMesh(brush);
            return;
        }
        // What is drawn a second time unchanged is worth keeping, unless it depends on where it stands.
        var extent = SKMatrix.CreateScale(brush.PixelsPerUnit, brush.PixelsPerUnit).MapRect(ExtentWithEffects(brush.Area));
        var look = new TreatedLook(this, State, brush.Area.Size, SKRectI.Ceiling(extent, outwards: true), brush.PixelsPerUnit);
        if (lastTreatedState == State && treatment is { WorldToCoat: null, ReplacesGraphic: false } && Stamps.Fits(look.Size))
        {
            KeepOnly(look);
            brush.DrawPixels(Stamps.Of(look), look.Pixels.Left, look.Pixels.Top, SKColors.White);
        }
        else
            DrawTreated(brush);
        lastTreatedState = State;
    }

    internal void DrawTreated(Brush brush)
    {
        var treatment = Material!.Treatment!;
        treatment.Paint(brush, UntreatedExtent(brush.Area, treatment), drawUntreated ??= DrawPlainOrMesh);
    }

    internal void FindMeshEffects()
    {
        var hasEffects = false;
        foreach (var component in Node.ComponentSpan)
            hasEffects |= component is MeshEffect { Enabled: true };
        if (!hasEffects && mesh is null)
            return;
        mesh?.Dispose();
        mesh = hasEffects ? new Mesh(this) : null;
        Repaint();
    }

    /// <summary>One quad with all that it draws.</summary>
    internal virtual void BuildQuads(Mesh target, SKRect area, SKRect extent)
    {
        target.PaintTexture(extent, area.Size, Draw);
        target.AddQuad(extent, SKRect.Create(extent.Size), extent.Size, SKColors.White);
    }

    // The stamps hold on to the look, and through it to this graphic and all of its screen. So it goes with the next one, or at the end.
    void KeepOnly(TreatedLook look)
    {
        if (stamped == look)
            return;
        (var last, stamped) = (stamped, look);
        if (last is { } gone)
            Stamps.Drop(gone);
        else
            Own(Disposable.Create(this, static graphic => Stamps.Drop(graphic.stamped!.Value)));
    }

    SKRect UntreatedExtent(SKRect area, Treatment? treatment) =>
        treatment is { ReplacesGraphic: true } ? area : mesh?.Extent(area) ?? Extent(area);

    void DrawPlainOrMesh(Brush brush)
    {
        if (mesh is null)
            Draw(brush);
        else
            mesh.Draw(brush);
    }
}
