/*
 * Paints the theatre from the front and from behind: the stage, the closed curtain, the room
 * backstage and the prop store. Theatre paints a backcloth and then hands over to Boards, which
 * adds floor, light beams, curtains and footlights; Boards does not clear the canvas, so it has to
 * come after the backcloth. The other painters stand alone. Order matters in all of them because
 * later paint covers earlier paint, and Props takes the choice and placing of its things from a
 * local random source, apart from the one Scenery uses.
 */
namespace Korvane.Painter;

static partial class Places
{
    /// <summary>
    /// Comes to 300. Theatre ends its sky here and Boards starts its floor here, so changing the
    /// value moves both together.
    /// </summary>
    public const float BoardsTop = Height * .4f;

    /// <summary>The stage of the Drip.</summary>
    public static void Theatre(Gouache brush, Scenery scenery)
    {
        float floorY = BoardsTop;
        scenery.Sky(Width, floorY, Width * .5f, Height * .2f, 40);
        scenery.Cloud(Width * .3f, Height * .2f, 1.5f, .5f);
        scenery.Cloud(Width * .68f, Height * .25f, 1.4f, .5f);
        scenery.Row(80, Width - 80, floorY - 16, 46, 56, .75f);
        scenery.Row(60, Width - 60, floorY + 4, 70, 76, .45f);
        scenery.Lanterns(90, 96, Width / 2f, 86, 46, 6, .8f);
        scenery.Lanterns(Width / 2f, 86, Width - 90, 96, 46, 6, .8f);
        Boards(brush, scenery);
    }

    /// <summary>The floor, curtains and footlights, before whatever backcloth has been painted.</summary>
    public static void Boards(Gouache brush, Scenery scenery)
    {
        scenery.Floor("#B5765A", BoardsTop, Height * .84f);
        brush.Glow(Width / 2f, Height * .6f, 520, Hex("#FFD080"), .42f, SKBlendMode.SoftLight);
        brush.Glow(Width / 2f, Height * .58f, 420, Hex("#FFC56A"), .2f);
        // Each tuple gives the beam's middle at the top, its middle at the floor, and half its
        // width there. The first runs from about x 400 to 614 and widens from 32 to 300 on the way
        // down to y 525.
        foreach (var (x0, x1, size) in new[] { (Width * .3f, Width * .46f, 150f), (Width * .78f, Width * .7f, 170f) })
        {
            // Screen blending can only lighten what is below, so the backcloth stays visible
            // through the beam; the gradient thins it from alpha 80 to 18 as it falls.
            using var beam = new SKPaint
            {
                IsAntialias = true,
                BlendMode = SKBlendMode.Screen,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9),
                Shader = SKShader.CreateLinearGradient(
                    new(0, 40),
                    new(0, Height * .72f),
                    [Hex("#FFE0A0").WithAlpha(80), Hex("#FFE0A0").WithAlpha(18)],
                    SKShaderTileMode.Clamp),
            };
            brush.Canvas.DrawPath(
                Shape.Closed((x0 - 16, 30, 1), (x0 + 16, 30, 1), (x1 + size, Height * .7, 1), (x1 - size, Height * .7, 1)),
                beam);
            using (brush.At(x1, Height * .7f))
            {
                // Squashing the canvas turns the round glow into a flat pool on the floor: for
                // size 150 it is 225 across to each side but only 67.5 up and down. The scale is
                // local to this brush.At block.
                brush.Canvas.Scale(1, .3f);
                brush.Glow(0, 0, size * 1.5f, Hex("#FFD58A"), .5f);
            }
        }
        // The curtains follow the beams, so they hang in front of the light. The dark front below
        // the boards and the footlights come later still.
        scenery.Curtains(Width, BoardsTop + 60, 120, 52);
        using (var paint = brush.Paint(Hex("#4B3157"), new SKRect(0, Height * .835f, Width, Height), .9f, 0, .9f))
            brush.Canvas.DrawRect(0, Height * .835f, Width, Height, paint);
        brush.Band(Shape.Open((-10, Height * .835f), (Width + 10, Height * .835f)), Hex("#8A5246"), 13);
        scenery.Footlights(Width, Height * .83f);
    }

    /// <summary>The house curtain, closed.</summary>
    public static void Curtain(Gouache brush, Scenery scenery)
    {
        var colour = Hex("#B83B4A");
        brush.Canvas.Clear(Shade(colour));
        // Starts at -1 so that the first fold begins off the canvas at -58; the last begins at
        // 1334. Folds are 72 wide but 58 apart, so each covers 14 of the one before at the top. In
        // C# -1 % 2 is -1, not 0, so the first fold still gets the darker colour and the
        // alternation holds.
        for (int i = -1; i < 24; i++)
        {
            float x = i * 58,
                width = 72;
            // The knots at y 380 pull each fold in by 8 on both sides, which lets the shade from
            // Clear show between folds at mid-height.
            brush.Fill(
                Shape.Closed(
                    (x, -20, 1), (x + width, -20, 1), (x + width - 8, 380), (x + width + 4, 770, 1), (x - 6, 770, 1), (x + 8, 380)),
                i % 2 == 0 ? colour : Mix(colour, Shade(colour), .55f),
                1, .8f, .9f, .3f);
        }
        brush.Line(Shape.Open((667, -10), (664, 380), (668, 760)), Shade(Shade(colour)), 7, .8f);
        brush.Band(Shape.Open((-10, 704), (667, 712), (1344, 704)), Hex("#F2BC48"), 20);
        // 84 threads 16 apart end at x 1332, just enough for the full width; a wider canvas needs
        // a higher count.
        for (int i = 0; i < 84; i++)
            brush.Line(Shape.Open((i * 16 + 4, 716), (i * 16 + 5, 738)), Hex("#D9963C"), 5, .9f);
        brush.Glow(667, 330, 520, Hex("#FFC766"), .55f);
        scenery.Curtains(1334, -30, 10, 92);
        brush.Glow(667, 330, 300, Hex("#FFE0A0"), .35f, SKBlendMode.SoftLight);
    }

    /// <summary>Behind the curtain of the Drip: costumes, a mirror, ropes, and a bucket for the leak.</summary>
    public static void Backstage(Gouache brush, Scenery scenery)
    {
        float floorY = 520;
        scenery.Planks("#6E5070", 0, floorY);
        brush.Glow(660, 240, 560, Hex("#FFB870"), .34f);
        brush.Glow(660, 420, 420, Hex("#FFC98A"), .22f);
        // Each pair is a rope's x and its length. The weight's knots hang from it, starting 6
        // above the rope's end so that the two overlap.
        foreach (var (x, length) in new[] { (460f, 150f), (486, 210), (868, 130), (896, 190) })
        {
            brush.Band(Shape.Open((x, -10), (x + 2, length)), Hex("#C9A06E"), 4, .7f);
            brush.Fill(
                Shape.Closed(
                    (x - 13, length + 36, 1), (x - 15, length + 8), (x, length - 6), (x + 17, length + 8), (x + 15, length + 36, 1)),
                Hex("#B08A6A"));
        }
        brush.Band(Shape.Open((96, 196), (440, 196)), Hex("#8A5246"), 8);
        brush.Band(Shape.Open((110, 196), (110, 540)), Hex("#8A5246"), 8);
        brush.Band(Shape.Open((428, 196), (428, 540)), Hex("#8A5246"), 8);
        string[] colours = ["#B9616A", "#3F6A86", "#D9A24A", "#6E58A6", "#4E8C7A", "#C9785A"],
            trims = ["#FBE3B5", "#F2C14E", "#2F6F78", "#D7DCEB", "#F6EBD2", "#4A5A94"];
        // Costumes hang from x 142 to 397, between the posts at 110 and 428. Colours and trims are
        // paired by index, so both arrays need an entry for each of the six.
        for (int i = 0; i < 6; i++)
            scenery.Costume(142 + i * 51, 214, 1.5f, colours[i], trims[i], i);
        scenery.Mirror(968, 150, 250, 290);
        brush.Fill(Shape.Box(930, 456, 330, 20, 4), Hex("#A9683C"));
        foreach (int x in new[] { 950, 1226 })
            brush.Fill(Shape.Box(x, 474, 14, 90, 2), Hex("#8A5246"));
        foreach (var (x, colour) in new[] { (990f, "#D9584A"), (1020, "#F2C14E"), (1150, "#4E8C7A") })
            brush.Fill(Shape.Closed((x - 10, 456, 1), (x - 9, 436), (x, 428), (x + 9, 436), (x + 10, 456, 1)), Hex(colour));
        // The posts run to 540 and the table legs to 564, both past floorY at 520, so the floor
        // has to follow them to be laid over their ends.
        scenery.Floor("#A0694F", floorY);
        brush.Glow(660, 620, 420, Hex("#FFC56A"), .3f);
        scenery.Crate(20, 640, 110);
        scenery.Crate(76, 560, 74);
        scenery.Crate(1210, 650, 108);
        scenery.Lanterns(-20, 60, 660, 44, 54, 7, .9f);
        scenery.Lanterns(660, 44, 1354, 66, 54, 7, .9f);
        scenery.Motes(420, 940, 120, 600, 24);
        foreach (int side in new[] { 0, 1 })
            using (brush.At(side * Width, 0, mirror: side == 1))
            {
                // Counts down so that the fold nearest the edge is painted last and lies on top.
                // The right side uses the same numbers, mirrored about x = Width.
                for (int i = 2; i >= 0; i--)
                    brush.Fill(
                        Shape.Closed(
                            (i * 26 - 20, -20, 1), (i * 26 + 18, -20, 1), (i * 20 + 14, 380), (i * 26 + 20, 700, 1), (i * 24 - 22, 700, 1)),
                        i % 2 == 0 ? Hex("#9E3A4A") : Hex("#82304A"));
            }
    }

    /// <summary>The Prop Room: shelves up to the roof.</summary>
    public static void Props(Gouache brush, Scenery scenery)
    {
        scenery.Planks("#5E4668", 0, Height, 120);
        brush.Glow(660, 300, 700, Hex("#FFB870"), .3f);
        string[] things =
        [
            "umbrella", "bellpole", "potion", "coat", "box", "horn", "pot", "swordfish", "notes", "key", "basket", "lamppole", "tails",
            "watch", "bow", "cape", "spring", "flower", "tin", "bellows",
        ];
        // The fixed seed gives the same shelves at each painting. Inserting or removing a draw
        // below rearranges everything that follows it.
        var random = new Random(4);
        for (int j = 0; j < 6; j++)
        {
            float y = 96 + j * 118;
            for (int i = 0; i < 13; i++)
            {
                int size = 84 + random.Next(22);
                // One place in seven, on average, stays empty, and an empty place also skips the
                // two draws for thing and offset.
                if (random.Next(7) > 0)
                    Icons.Draw(
                        brush,
                        things[random.Next(things.Length)],
                        SKRect.Create(6 + i * 104 + random.Next(10), y - size + 6, size, size));
            }
            // The shelf is painted after its things, whose boxes reach 6 below y, so its board
            // hides their lower edge and they seem to stand on it.
            brush.Fill(Shape.Box(-10, y, Width + 20, 15, 2), Hex("#9A6248"), .8f, .8f);
            brush.Canvas.DrawRect(0, y + 16, Width, 12, new SKPaint { Color = Hex("#2E1E46").WithAlpha(70) });
        }
        foreach (int x in new[] { 262, 668, 1074 })
            brush.Fill(Shape.Box(x - 8, -10, 16, Height + 20, 2), Hex("#8A5246"), .8f, .8f);
        // Veils the shelves and posts at just under half strength (120 of 255). The lanterns come
        // afterwards and so keep their full brightness.
        brush.Canvas.DrawRect(0, 0, Width, Height, new SKPaint { Color = Hex("#4A3560").WithAlpha(120) });
        scenery.Lanterns(-20, 30, 1354, 34, 40, 9, .9f);
    }
}
