/*
 * Checks what the renderer paints by reading pixels back, along with hit testing, captures,
 * materials and render layers. Tests build nodes, let a frame pass where components need one, and
 * look at the result through `Picture`, or through `Middle` for the centre pixel alone. Single
 * colours are compared exactly, while whole pictures go through `LookAlike`, which forgives small
 * rounding differences. `Disc` is one white sprite shared by the whole class, so a test must not
 * dispose of it.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Korvane.Tests;

public class RenderingTests : EngineTest
{
    static readonly Sprite Disc = PaintDisc();

    [Theory]
    [InlineData(1f)]
    [InlineData(.73f)]
    public void Repainting_only_what_changed_always_gives_the_whole_picture(float pixelsPerUnit)
    {
        Display.PixelsPerUnit = pixelsPerUnit;
        // The fixed seed makes the series repeatable, so the step number in a failure message
        // leads back to the same change.
        var random = new Random(5);
        var list = new Node("List") { Rect = { Width = 300, Height = 240 } }.Add(new RectMask { Fade = new Edges(0, 30) });
        // Every third graphic lies inside the masked list, and the kinds alternate by `i % 4`.
        // `Select` is lazy, so the closing `ToArray` matters: without it each enumeration would
        // build new nodes and draw further random numbers.
        var graphics = Enumerable.Range(0, 24).Select(i =>
        {
            var node = new Node("Thing", i % 3 == 0 ? list.Node : null) { Rect = { Width = 130, Height = 60, Offset = Somewhere() } };
            return node.Add<Graphic>((i % 4) switch
            {
                0 => new Surface { Fill = SKColors.Wheat, Cut = (Cut)(i / 4 * 2), Ring = i == 4 ? SKColors.Teal : null },
                1 => new Text { Value = "<i>fjÅ</i> 小包", Edge = SKColors.Gold, Glow = SKColors.Red },
                2 => new Icon { Picture = Disc, Color = i % 8 == 2 ? SKColors.White : SKColors.Gold },
                _ => new Image { Solid = true, Color = new SKColor((uint)random.Next() | 0xFF000000) },
            });
        }).ToArray();
        // With 80 steps and ten changes each kind of change comes up eight times, on a random
        // graphic. Setting a text value does nothing to other kinds, and only icons are turned.
        Action<Graphic>[] changes =
        [
            graphic => graphic.Rect.Offset = Somewhere(),
            graphic => graphic.Rect.Width = random.Next(40, 200),
            graphic => graphic.Node.SetActive(!graphic.Node.ActiveSelf),
            graphic => graphic.Node.SiblingIndex = random.Next(16),
            graphic => graphic.Node.Alpha = random.Next(3) / 2f,
            graphic => graphic.Node.GetOrAdd<Canvas>().Order = random.Next(-1, 2),
            graphic => graphic.Enabled = !graphic.Enabled,
            graphic => (graphic as Text)?.Value = $"{random.Next(9999)}",
            graphic => graphic.Rect.Rotation = graphic is Icon ? random.Next(360) : 0,
            _ => list.Fade = new Edges(0, random.Next(60)),
        ];
        for (var step = 0; step < 80; step++)
        {
            changes[step % changes.Length](graphics[random.Next(graphics.Length)]);
            Headless.Step();
            // The partly repainted picture is copied out before the snapshot is taken, so the
            // snapshot cannot influence what it is compared with.
            Renderer.Render();
            using var kept = new SKBitmap(Surfaces.Describe(new(Display.PixelWidth, Display.PixelHeight), isOpaque: true));
            using var canvas = new SKCanvas(kept);
            Renderer.Present(canvas);
            using var fresh = Picture();
            Assert.True(LookAlike(kept.GetPixelSpan(), fresh.GetPixelSpan()), $"Step {step} left something behind.");
        }

        Vector2 Somewhere() => new(random.NextSingle() * 400 - 200, random.NextSingle() * 300 - 150);
    }

    [Fact]
    public void A_small_move_repaints_little_and_a_frame_at_rest_nothing()
    {
        Block(SKColors.Blue);
        var light = new Node("Light") { Rect = { Size = new(20) } }.Add(new Icon { Picture = Disc });
        Assert.True(Renderer.Render());
        Assert.False(Renderer.Render());

        light.Rect.Offset = new(3, 0);
        Assert.True(Renderer.Render());
        // The disc is 20 wide and moves by 3, so its old and new places together span 23. The
        // upper limit leaves some room for soft edges but not for a repaint of the whole screen.
        Assert.InRange(Assert.Single(Renderer.Damage.ToArray()).Width, 23, 30);
    }

    /// <summary>
    /// The point tested is the centre. A mask 50 wide at x = 60 spans 35 to 85 and misses it, so
    /// the front drops out. The 200 by 20 strip at y = 60 would miss it too, but turned by 90
    /// degrees it reaches 100 either way and covers it. Zero alpha does not stop a hit;
    /// `blocksRaycasts=no` does.
    /// </summary>
    [Theory]
    [InlineData("", "", "front back")]
    [InlineData("+ Canvas ui", "", "back front")]
    [InlineData("+ Canvas order=2", "+ Canvas order=1", "back front")]
    [InlineData("", "+ CanvasGroup alpha=0", "front back")]
    [InlineData("", "+ CanvasGroup blocksRaycasts=no", "back")]
    [InlineData("", "50 x=60 + RectMask", "back")]
    [InlineData("", "200x20 y=60 turn=90 + RectMask", "front back")]
    public void What_is_drawn_last_is_hit_first(string back, string front, string expected)
    {
        Layouts.Parse($"Box\n  Box {back}\n    *back: Touch\n  Box {front}\n    *front: Touch 300\n    Text").Instantiate();
        List<Hit> hits = [];
        HitTest.All(Vector2.Zero, hits);
        Assert.Equal(expected, string.Join(' ', hits.Select(hit => hit.Node.Name)));

        hits[0].Node.Root.IsConcealed = true;
        // The list still holds the earlier hits, so this also checks that `All` clears it.
        HitTest.All(Vector2.Zero, hits);
        Assert.Empty(hits);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(30, 1)]
    [InlineData(0, 1.5f)]
    public void A_tint_multiplies_a_picture_however_it_is_placed(float turn, float scale)
    {
        Block(SKColors.Black);
        var light = new Node("Light") { Rect = { Size = new(64), Rotation = turn, Scale = new(scale) } }.Add(new Icon { Picture = Disc });
        light.Color = SKColors.Orange;
        Assert.Equal(SKColors.Orange, Middle());
        light.Alpha = .2f;
        // Orange is (255, 165, 0); a fifth of it over black is (51, 33, 0).
        Assert.Equal(new SKColor(51, 33, 0), Middle());
    }

    /// <summary>
    /// The disc is 64 by 64, so these sizes enlarge it, shrink it, and squeeze it one way while
    /// stretching it the other.
    /// </summary>
    [Theory]
    [InlineData(90, 70)]
    [InlineData(47, 41)]
    [InlineData(3, 130)]
    public void A_picture_is_scaled_as_crisply_as_Skia_would(int width, int height)
    {
        using var own = Surfaces.InMemory(new(width, height));
        using var theirs = Surfaces.InMemory(new(width, height));
        Assert.True(CubicScaling.TryFill(own.Canvas, Disc.Image!));
        theirs.Canvas.DrawImage(Disc.Image, SKRect.Create(width, height), new SKSamplingOptions(SKCubicResampler.CatmullRom));
        Assert.True(LookAlike(own.PeekPixels().GetPixelSpan<byte>(), theirs.PeekPixels().GetPixelSpan<byte>()));
    }

    [Fact]
    public void A_veil_and_a_capture_keep_the_screen_that_is_switched_off_behind_them()
    {
        var screen = Block(SKColors.Red);
        var (calls, popup) = (0, new Node("Popup"));
        // This node is destroyed before the frame in which captures are made, yet its callback
        // must still run, which is why two calls are expected below.
        Capture.Blurred(new Node("Gone"), () => calls++).Node.Destroy();
        Capture.Blurred(popup, () => calls++);
        Headless.Step();
        // From here on the red can only come from what the popup has kept.
        screen.Enabled = false;
        Assert.Equal((2, SKColors.Red), (calls, Middle()));

        // With `Dusk` at 0 the veil does not darken what it keeps, so the colour can be compared
        // exactly.
        var veil = new Node("Veil").Add(new Veil { Dusk = 0 });
        Headless.Step();
        // Without the popup only the veil can still supply the red, and it must survive being
        // switched off and on.
        popup.Destroy();
        veil.Node.SetActive(false);
        veil.Node.SetActive(true);
        Assert.Equal(SKColors.Red, Middle());

        var curtain = Block(SKColors.Blue);
        // A curtain is left out of what a veil keeps: the sheet made above it must show red, not
        // the curtain's blue.
        curtain.IsCurtain = true;
        var sheet = new Node("Sheet").Add(new Veil { Dusk = 0 });
        Headless.Step();
        curtain.Node.SetActive(false);
        Assert.Equal(SKColors.Red, Middle());
        sheet.Node.SetActive(false);
    }

    [Fact]
    public void A_curtain_covers_dark_places_first_and_a_destroyed_material_draws_like_none()
    {
        Block(SKColors.Blue);
        var material = Block(SKColors.Lime).Material = new Material(Effects.Curtain);
        material.SetColor("_Color", SKColors.Red);
        material.SetTexture("_MaskTex", Disc.Image);
        material.SetFloat("_Range", .5f);
        using var picture = Picture();
        // The mask is the disc, clear in the corners and solid in the middle. At half range the
        // corner is already covered in the material's red while the middle still shows the blue
        // behind.
        Assert.Equal((SKColors.Red, SKColors.Blue), (picture.GetPixel(2, 2), Middle()));

        material.Destroy();
        // The block still refers to the destroyed material and falls back to its own colour.
        Assert.Equal(SKColors.Lime, Middle());
    }

    [Fact]
    public void A_treated_graphic_is_not_kept_beyond_its_life()
    {
        var gone = PaintAndDestroy();
        // Painting and stepping once more after the destruction lets the renderer drop what it
        // held before the collection is forced.
        using var picture = Picture();
        Headless.Step();
        GC.Collect();
        Assert.False(gone.IsAlive);

        // Kept out of line so that no local or register of the test itself still refers to the
        // graphic when the collector runs.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference PaintAndDestroy()
        {
            var graphic = Block(SKColors.Lime);
            graphic.Material = new Material(Effects.Greyscale);
            // Its picture is kept from the second time on.
            for (var i = 0; i < 3; i++)
                Picture().Dispose();
            graphic.Node.Destroy();
            return new(graphic);
        }
    }

    [Fact]
    public void A_mesh_effect_gets_one_quad_for_each_visible_glyph()
    {
        var node = new Node("Words");
        node.Add(new Text { Value = "a <b>b</b>\n字" });
        var counter = node.Add<QuadCounter>();
        Headless.Step();
        // The letters a and b and the character on the second line count; the space, the line
        // break and the tags give no quads.
        Assert.Equal(3, counter.Quads);
    }

    [Fact]
    public void A_render_layer_shows_only_through_its_camera()
    {
        var (hidden, texture) = (Block(SKColors.Red), RenderTexture.GetTemporary(64, 36));
        hidden.Node.Add(new Canvas { RenderLayer = "Card" });
        hidden.Node.Add(new LayerCamera { RenderLayer = "Card", Target = texture });
        // The block is now on a layer of its own, so the main picture must leave it out.
        Assert.NotEqual(SKColors.Red, Middle());

        new Node("Monitor").Add(new RawImage { RenderTexture = texture });
        // The colour changes after the layer was set up, so blue on the monitor proves that the
        // texture was painted afresh.
        hidden.Color = SKColors.Blue;
        Headless.Step();
        Assert.Equal(SKColors.Blue, Middle());
        texture.Release();
        Assert.NotEqual(SKColors.Blue, Middle());
    }

    [Fact]
    public void A_graphic_that_throws_is_logged_once_and_the_rest_is_drawn()
    {
        new Node("Broken").Add(new Icon { Picture = new Sprite(() => throw new InvalidDataException()) });
        Block(SKColors.Red).Rect.Size = new(50);
        // Two pictures are taken on purpose: the broken icon is met twice but may be logged only
        // once.
        Assert.Equal([SKColors.Red, SKColors.Red], [Middle(), Middle()]);
        Assert.Single(TakeErrors());
    }

    static Image Block(SKColor color) => new Node("Block").Add(new Image { Solid = true, Color = color });

    static SKBitmap Picture()
    {
        using var image = Renderer.Snapshot();
        return SKBitmap.FromImage(image);
    }

    /// <summary>
    /// Takes a new snapshot on each call, so a change made just before is seen without stepping a
    /// frame.
    /// </summary>
    static SKColor Middle()
    {
        using var picture = Picture();
        return picture.GetPixel(picture.Width / 2, picture.Height / 2);
    }

    /// <summary>
    /// Jumps from one differing byte to the next by measuring the equal stretch between them, and
    /// fails on a difference above 2. Both spans must be equally long, since `other` is indexed up
    /// to the length of `one`.
    /// </summary>
    static bool LookAlike(ReadOnlySpan<byte> one, ReadOnlySpan<byte> other)
    {
        for (var i = one.CommonPrefixLength(other); i < one.Length; i += 1 + one[(i + 1)..].CommonPrefixLength(other[(i + 1)..]))
        {
            if (Math.Abs(one[i] - other[i]) > 2)
                return false;
        }
        return true;
    }

    static Sprite PaintDisc()
    {
        using var surface = Surfaces.InMemory(new(64, 64));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        surface.Canvas.DrawCircle(32, 32, 32, paint);
        return new Sprite(surface.Snapshot());
    }

    sealed class QuadCounter : MeshEffect
    {
        public int Quads { get; private set; }

        /// <summary>
        /// Each quad has four vertices, so 12 vertices count as 3.
        /// </summary>
        public override void Modify(List<Vertex> vertices) => Quads = vertices.Count / 4;
    }
}
