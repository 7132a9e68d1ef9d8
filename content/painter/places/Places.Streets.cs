/*
 * Paints a market, a lane and a hillside as fixed compositions of Scenery calls and direct brush
 * strokes. Each painter works from back to front: sky and clouds, then rows of houses with a
 * falling haze value, then the quay and what stands on it, and motes at the end. Later paint
 * covers earlier paint, so the order of calls is the depth of the picture. Scenery draws its
 * variations from a shared random source, so a call added or moved in the middle also changes the
 * houses and stones painted after it.
 */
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
        // Everything inside is local to the stall: the origin is the ground at its middle, up is
        // negative, and brush.At scales the whole, so one drawing serves for 1.05 and for .72.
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
                // The last box ends at -140 + 220 + 58 = 138, inside the counter's edge at 146.
                // The boxes reach down to -74, past the counter's top at -82, so no gap shows.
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
        scenery.Crate(300, 690, 70);
        scenery.Crate(1010, 700, 76);
        Icons.Draw(brush, "fish", 336, 632, 70, -12);
        Icons.Draw(brush, "gull", 1048, 626, 70);
        Icons.Draw(brush, "gull", 700, 382, 44);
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
        // The near rows start houses only left of 250 and from 1090 on, which keeps the tall
        // fronts at the edges; the row from 560 is lower and hazier.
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

    /// <summary>The same lane, where only so many lamps have been sung to.</summary>
    public static Action<Gouache, Scenery> HushedStreet(int sungLamps) => (brush, scenery) =>
    {
        // The count is captured when the delegate is made but written when it runs, and it has to
        // come before Street, which paints at once. It stays set on the scenery afterwards.
        scenery.SungLamps = sungLamps;
        Street(brush, scenery);
    };

    /// <summary>Bell Hill at night, for lists and honours.</summary>
    public static void Hill(Gouache brush, Scenery scenery)
    {
        scenery.Sky(Width, 560, 200, 140, 50);
        scenery.Cloud(520, 130, 1.8f, .5f);
        scenery.Cloud(1060, 190, 1.5f, .5f);
        brush.Glow(667, 520, 620, Hex("#FFB070"), .34f);
        scenery.Row(-10, Width, 520, 44, 50, .84f);
        scenery.Hill(600, -60, Width + 60, 90, Hex("#5B5A92"));
        // The tower comes before the row at 610, whose houses rise in front of its foot at 560.
        scenery.BellTower(1040, 560, 1.2f, .3f);
        scenery.Row(-10, Width, 610, 64, 84, .55f);
        scenery.Row(-30, Width + 40, 716, 130, 170, .2f, true);
        scenery.Quay(0, Width, 718, 50);
        scenery.Lanterns(-20, 120, 667, 90, 60, 7, 1);
        scenery.Lanterns(667, 90, 1354, 120, 60, 7, 1);
        scenery.Motes(100, 1250, 200, 640, 30);
    }
}
