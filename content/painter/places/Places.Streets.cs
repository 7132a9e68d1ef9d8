namespace Korvane.Painter;

static partial class Places
{
    /// <summary>Gillgate at closing time.</summary>
    public static void Market(Gouache brush, Scenery scenery)
    {
        scenery.Sky(Width, 400, 1010, 120, 40);
        scenery.Cloud(300, 120, 1.6f, .6f);
        scenery.Cloud(760, 90, 1.3f, .5f);
        scenery.Row(-20, Width + 10, 400, 64, 120, .62f);
        scenery.Row(-30, Width + 40, 470, 120, 190, .2f, true);
        scenery.Quay(0, Width, 468, 290);
        void Stall(float x, float y, float scale, string awning)
        {
            using (brush.At(x, y, scale: scale))
            {
                brush.Ground(0, 4, 170, 18, .5f);
                foreach (int i in new[] { -132, 132 })
                    brush.Band(Shape.Open((i, 0), (i, -200)), Hex("#8A5246"), 9);
                brush.Fill(Shape.Box(-146, -82, 292, 82, 4), Hex("#B07A58"));
                for (int i = 0; i < 7; i++)
                    brush.Line(Shape.Open((-120 + i * 41, -78), (-120 + i * 41, -4)), Hex("#7A4A3A"), 2.4f, .7f);
                string[] wares = ["fish", "shell", "basket", "fish", "pearl"];
                for (int i = 0; i < 5; i++)
                    Icons.Draw(brush, wares[i], SKRect.Create(-140 + i * 55, -132, 58, 58));
                for (int i = 0; i < 8; i++)
                    brush.Fill(
                        Shape.Closed(
                            (-150 + i * 37.5f, -214, 1), (-112.5f + i * 37.5f, -214, 1), (-108 + i * 37.5f * 1.02f, -166, 1),
                            (-130 + i * 38.5f, -152), (-154 + i * 38.5f, -166, 1)),
                        i % 2 == 0 ? Hex(awning) : Hex("#F4E3C4"));
                scenery.PaperLamp(-100, -160, .8f, Hex("#FFC85C"));
                scenery.PaperLamp(100, -160, .8f, Hex("#FF9C5A"));
            }
        }
        Stall(140, 640, 1.05f, "#C8504A");
        Stall(1200, 650, 1.05f, "#3E8C84");
        Stall(660, 556, .72f, "#D9A24A");
        scenery.Barrel(380, 640, 1);
        scenery.Barrel(960, 620, .9f);
        scenery.Lanterns(-20, 90, 667, 70, 60, 8, 1);
        scenery.Lanterns(667, 70, 1354, 96, 60, 8, 1);
        scenery.Gulls(560, 160, 120);
        scenery.Motes(200, 1200, 200, 640, 24);
    }

    /// <summary>A lane of the Ropewalk.</summary>
    public static void Street(Gouache brush, Scenery scenery)
    {
        scenery.Sky(1334, 470, 300, 150, 46);
        scenery.Cloud(520, 210, 1.6f, .5f);
        scenery.Cloud(1050, 150, 1.9f, .5f);
        scenery.Row(-20, 1344, 476, 64, 110, .55f);
        scenery.Row(-40, 250, 486, 120, 210, .15f, true);
        scenery.Row(1090, 1420, 486, 120, 220, .15f, true);
        scenery.Row(560, 1090, 482, 92, 130, .34f, true);
        scenery.Quay(0, 1334, 478, 280);
        scenery.LampPost(120, 560, 1.2f);
        scenery.Barrel(640, 560, 1);
        scenery.Lanterns(-20, 70, 700, 50, 60, 8, 1);
        scenery.Lanterns(690, 50, 1354, 80, 50, 7, 1);
        scenery.Motes(60, 1274, 240, 560, 24);
    }

    /// <summary>Bell Hill at night, for lists and honours.</summary>
    public static void Hill(Gouache brush, Scenery scenery)
    {
        scenery.Sky(Width, 560, 200, 140, 50);
        scenery.Cloud(520, 130, 1.8f, .5f);
        scenery.Cloud(1060, 190, 1.5f, .5f);
        brush.Glow(667, 520, 620, Hex("#FFB070"), .34f);
        scenery.Row(-10, Width, 520, 44, 50, .84f);
        scenery.Hill(600, -60, Width + 60, 90, Hex("#5B5A92"));
        scenery.Row(-10, Width, 610, 64, 84, .55f);
        scenery.Row(-30, Width + 40, 716, 130, 170, .2f, true);
        scenery.Quay(0, Width, 718, 50);
        scenery.Lanterns(-20, 120, 667, 90, 60, 7, 1);
        scenery.Lanterns(667, 90, 1354, 120, 60, 7, 1);
        scenery.Motes(100, 1250, 200, 640, 30);
    }

    /// <summary>The chart of the town: sea, land, streets. Lamps and links are laid over it by the screen.</summary>
    public static void Map(Gouache brush, Scenery scenery)
    {
        scenery.Wall("#3F6A8E", 0, 0, Width, Height);
        var random = new Random(8);
        for (int i = 0; i < 150; i++)
        {
            float x = random.Next(Width),
                y = random.Next(Height),
                outline = 10 + random.Next(22);
            brush.Line(
                Shape.Open((x, y), (x + outline * .5f, y - 4), (x + outline, y), (x + outline * 1.5f, y + 3), (x + outline * 2, y)),
                Hex(i % 2 == 0 ? "#6F9CB4" : "#2F5478"),
                2.2f, .5f);
        }
        void Land(string colour, params Knot[] knots)
        {
            var outline = Shape.Closed(knots);
            brush.Line(outline, Hex("#8FC0C4"), 22, .45f);
            brush.Fill(outline, Hex(colour), .7f, 1.2f);
        }
        Land(
            "#D9BE92", (-40, -40, 1), (900, -40, 1), (960, 60), (880, 130), (940, 210), (1010, 300), (960, 390), (820, 400), (760, 480),
            (640, 470), (560, 560), (420, 540), (330, 620), (180, 600), (60, 680), (-40, 660, 1));
        Land("#CFC09A", (1040, 470), (1130, 430), (1260, 470), (1360, 440, 1), (1360, 700, 1), (1200, 690), (1090, 620));
        Land("#D4B88E", (1130, 60), (1230, 40), (1290, 110), (1250, 190), (1150, 180), (1100, 120));
        foreach (
            var (x, y, radiusX, radiusY, colour) in new[]
            {
                (240f, 180f, 200f, 110f, "#A9B98A"), (700, 130, 170, 90, "#C9A884"), (460, 420, 190, 90, "#B8C08E"),
                (820, 310, 130, 80, "#C4AE94"),
            })
            brush.Dust(x, y, radiusX, radiusY, Hex(colour), .6f);
        foreach (
            var (x, y, houses) in new[]
            {
                (70f, 150f, 4), (330, 120, 4), (560, 190, 4), (180, 330, 4), (420, 330, 5), (700, 250, 3), (90, 500, 4), (330, 500, 3),
                (640, 400, 3), (780, 90, 4), (1110, 560, 3), (1250, 600, 2),
            })
            for (int i = 0; i < houses; i++)
                scenery.House(x + i * 27 + random.Next(6), y + random.Next(12), 26 + random.Next(6), 20 + random.Next(12), .28f);
        scenery.Boat(1060, 330, .55f, 0);
        scenery.Boat(700, 620, .7f, 1);
        scenery.Boat(960, 560, .5f, 2);
        using (brush.At(1210, 300))
        {
            brush.Line(Shape.Oval(0, 0, 40, 40), Hex("#CFE0DA"), 2.6f, .8f);
            brush.Fill(Shape.Star(52, 4, .22f), Hex("#E9D3AE"), .6f, .7f);
        }
    }
}
