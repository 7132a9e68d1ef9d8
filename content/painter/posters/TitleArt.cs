/*
 * Paints the art around the start of the game: the troupe, the town's name on lamps, the app icon,
 * a single lamp and the house rules. Each painting method works alone on the brush it is given, in
 * fixed coordinates, so the sheet must have the size that the method expects; BuiltInRecipes
 * supplies it for Logo, AppIcon, HangingLamp and Caution. Troupe and Cast both read the Six table,
 * so the list of people and the painted figures agree.
 */
namespace Korvane.Painter;

/// <summary>What is seen before the game begins.</summary>
static class TitleArt
{
    /// <summary>In place of a language, for what is shown before one is chosen.</summary>
    public const string BothLanguages = "both";

    public const float LogoHeight = 240;

    static readonly Words Town = new("KORVANE", "コルベイン");

    /// <summary>
    /// Painted in this order, so a later figure covers an earlier one where they overlap; the two
    /// that stand lowest, at 676, come last.
    /// </summary>
    static readonly (string Id, float X, float Y, float Scale, Mood Mood)[] Six =
    [
        ("corvin", 326, 654, .32f, Mood.Normal), ("odile", 492, 660, .32f, Mood.Normal), ("bram", 976, 656, .32f, Mood.Normal),
        ("zuri", 822, 662, .32f, Mood.Happy), ("neri", 648, 676, .37f, Mood.Happy), ("pim", 1092, 676, .32f, Mood.Happy),
    ];

    public static IEnumerable<Performer> Cast => Six.Select(player => World.Who(player.Id));

    /// <summary>The six of the first act, on the cobbles of a place.</summary>
    public static void Troupe(Gouache brush)
    {
        brush.Glow(652, 520, 380, Hex("#FFC766"), .45f);
        foreach (var (id, x, y, scale, mood) in Six)
            Portraits.Stand(brush, World.Who(id), x, y, scale, mood);
    }

    /// <summary>The name of the town on its own lamps, strung across the whole screen.</summary>
    public static void Logo(Gouache brush, string language)
    {
        // A parabola from -20 to 1354: 20 at both ends and 20 + 176 / 4 = 64 in the middle. Lamps
        // and letters take their heights from it, so they stay on the rope if its sag changes.
        static float Rope(float x) => 20 + 176 * (x + 20) / 1374 * (1 - (x + 20) / 1374);
        brush.LineWidth = 2.6f;
        var scenery = new Scenery(brush, Air.Dusk, 3);
        brush.Ink(Hex("#C79A72"), 3.4f, [.. Enumerable.Range(0, 15).Select(i => new Knot(i * 98.2f - 20, Rope(i * 98.2f - 20)))]);
        foreach (int x in new[] { 60, 152, 240, 1094, 1182, 1274 })
            scenery.PaperLamp(x, Rope(x), 1.05f, Lamps[x % Lamps.Length]);
        string name = Town.In(language);
        // Spreads the characters evenly about the middle: seven at 109 apart run from -327 to
        // +327, five at 132 apart from -264 to +264.
        float[] places = [.. name.Select((_, i) => Places.Width / 2 + (i - (name.Length - 1) / 2f) * (name.Length < 6 ? 132 : 109))];
        for (int i = 0; i < name.Length; i++)
            scenery.PaperLamp(places[i], Rope(places[i]), 2.2f, Lamps[i % Lamps.Length]);
        // A second loop, so that no lamp covers a letter already written. Each char gets a lamp of
        // its own, so a character made of two chars would be split.
        for (int i = 0; i < name.Length; i++)
            brush.Write(name[i..(i + 1)], places[i], Rope(places[i]) + 82, name.Length < 6 ? 60 : 66, Hex("#5A2248"), Hex("#FFF2C8"));

        // The lamps' glow would end in an edge at the foot of the sheet.
        using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
        // DstIn keeps what is painted in proportion to the gradient's alpha: whole down to 192,
        // gone at 240. It must come after all other drawing, as it works on what is already on the
        // canvas.
        fade.Shader = SKShader.CreateLinearGradient(
            new(0, LogoHeight - 48), new(0, LogoHeight), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
        brush.Canvas.DrawPaint(fade);
    }

    /// <summary>A lit lamp over the harbour, on 128 × 128; plain enough for a task bar.</summary>
    public static void AppIcon(Gouache brush)
    {
        var tile = Shape.Box(4, 4, 120, 120, 28);
        brush.LineWidth = 3;
        brush.Fill(tile, Hex("#463A7C"), .8f, 0);
        using (brush.Within(tile))
        {
            brush.Fill(Shape.Closed((0, 104, 1), (32, 96), (64, 104), (96, 96), (128, 104, 1), (128, 128, 1), (0, 128, 1)), Blue, .5f, 0);
            brush.Glow(64, 60, 76, Hex("#FFB84A"), 1);
            Icons.Draw(brush, "oil", 64, 60, 108, 6);
        }
        brush.Band(tile, Gold, 4, .5f);
    }

    /// <summary>The large lamp before the curtain, on 420 × 420.</summary>
    public static void HangingLamp(Gouache brush)
    {
        brush.Ink(Hex("#C79A72"), 4, (210, 0), (210, 130));
        new Scenery(brush, Air.Dusk, 4).PaperLamp(210, 126, 2.3f, Lamplight);
    }

    /// <summary>The house rules, shown while the program starts.</summary>
    public static void Caution(Gouache brush, string language)
    {
        (string Icon, Words Rule, Words Aside)[] rules =
        [
            (
                "oil",
                new("Keep the room bright", "部屋を明るくして遊んでください"),
                new("And sit a little way from the screen.", "画面からは、少しはなれて。")),
            (
                "kettle",
                new("Take an interval now and then", "ときどき、休けいしてください"),
                new("The troupe will wait. It has tea.", "一座は、お茶を飲んで待っています。")),
            (
                "purse",
                new("Free to play, with optional purchases", "基本無料です（一部、有料の品があります）"),
                new("Under 18? Ask a parent or guardian before buying.", "18歳未満の方は、購入の前に保護者に相談してください。")),
        ];
        var paper = Hex("#FFF3DA");
        (brush.LineWidth, brush.Streak) = (3, .03f);
        string[] languages = language == BothLanguages ? ["ja", "en"] : [language];
        // With three rules the card is 144 + 3 × 160 = 624 high for two languages and 480 for one,
        // ending at 700 and 630.
        var (top, pitch, size) = languages.Length > 1 ? (76f, 160f, 23f) : (150f, 112f, 26f);
        float height = 144 + rules.Length * pitch, block = size * 2.7f;
        brush.Fill(Shape.Box(300, top, 880, height, 20), paper, .35f);
        brush.Line(Shape.Box(307, top + 7, 866, height - 14, 15), Mix(Contour(paper), paper, .5f), 1.5f);
        var heading = new Words("Before the Curtain Rises", "開演の前に");
        brush.Write(string.Join("  ·  ", languages.Select(heading.In)), 740, top + 78, 38, Plum, paper, 800);
        for (int i = 0; i < rules.Length; i++)
        {
            float middle = top + 106 + (i + .5f) * pitch;
            Icons.Draw(brush, rules[i].Icon, 450, middle, 84);
            foreach (var (place, each) in languages.Index())
            {
                // Centres the languages on the row: two sit about 31 above and below (23 × 2.7 /
                // 2), and a single one gets no shift.
                float y = middle - 4 + (place - (languages.Length - 1) / 2f) * block;
                brush.Write(rules[i].Rule.In(each), 514, y, size, Plum, paper, 630, strong: true, align: SKTextAlign.Left);
                brush.Write(rules[i].Aside.In(each), 514, y + size * 1.2f, size * .8f, Hex("#6B4A66"), paper, 630, align: SKTextAlign.Left);
            }
        }
        Portraits.Stand(brush, World.Who("docket"), 222, 690, .52f);
    }
}
