/*
 * Lists the pictures that ship with the program, in three groups that All joins: Small for icons,
 * signs and masks, Marks for frames, grounds and lights, Large for places, title art and cautions.
 * Loops over names held in other classes drive much of it, so a new icon, sign, mask, rarity,
 * element, place or language adds its pictures without a change here.
 */
using System.Reflection;
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>What ships with the program: the pictures that layouts name.</summary>
static class BuiltInRecipes
{
    static readonly SKSize Framed = new(Frames.Size, Frames.Size);

    /// <summary>The icons that announcements write into their text, by the names that their markup gives them.</summary>
    static readonly (string Name, string Icon)[] Inline =
    [
        .. new[] { "Sword", "Axe", "Spear", "Bow", "Gun", "Staff", "Unique" }.Select(weapon =>
            ($"equipable-unittype-{weapon.ToLowerInvariant()}", $"weapon{weapon}")),
        ("itemtype-oshi", "amber"), ("itemtype-hime", "gem"), ("itemtype-export-hime", "crate"),
        .. new[] { "penny", "medal", "rosette", "cup", "star" }.Select((icon, i) => ($"unit-genesis-{i + 1}-badge", icon)),
    ];

    public static IEnumerable<Recipe> All() => [.. Small(), .. Marks(), .. Large()];

    static IEnumerable<Recipe> Small()
    {
        foreach (string name in Icons.Names)
            yield return Icon($"Built-in/Icons/{name}", name, 96);
        // The badge numbers in Inline come from list order: penny is unit-genesis-1-badge and star
        // is unit-genesis-5-badge. Weapon names are lowered in the path but keep their capital in
        // the icon, as in weaponSword.
        foreach (var (name, icon) in Inline)
            yield return Icon($"Built-in/Icons/{name}", icon, 40);
        // Reflection makes a picture of every public instance method that Signs itself declares;
        // DeclaredOnly leaves out inherited ones. Each must take no arguments, as Invoke passes
        // none. A public property would count too, through its accessors.
        foreach (var sign in typeof(Signs).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
            yield return Drawn(
                $"Built-in/Signs/{Icons.Uncapitalised(sign.Name)}",
                new(48, 48),
                ["icons/Signs.cs"],
                null,
                brush =>
                {
                    // The origin moves to the middle of the sheet, so at 1.9 a sign has about 12.6
                    // units to each side (24 / 1.9).
                    using (brush.At(24, 24, scale: 1.9f))
                        sign.Invoke(new Signs(brush, SKColors.White), null);
                });
        foreach (string name in Masks.Patterns.Keys)
            yield return Of(
                $"Built-in/Textures/FadeTextures/{name}",
                ["marks/Masks.cs"],
                null,
                () => new(Masks.Paint(name), 1) { IsExact = true });
    }

    static IEnumerable<Recipe> Marks()
    {
        // Worth is the position in Frames.Rarities, from 0, so that list's order decides which
        // frame, ground and stars go with each name.
        foreach (var (worth, rarity) in Frames.Rarities.Index())
        {
            yield return Drawn($"Built-in/Art/frame{rarity}", Framed, ["marks"], null, brush => Frames.Frame(brush, worth));
            yield return Drawn($"Built-in/Art/ground{rarity}", Framed, ["marks"], null, brush => Frames.Ground(brush, worth));
            yield return Drawn(
                $"Built-in/Art/stars{rarity}",
                new(80, 20),
                ["marks", "icons/MarkIcons.cs"],
                null,
                brush => Frames.Stars(brush, worth));
        }
        // These share the ground prefix with the rarities, so an element and a rarity of the same
        // name would claim one path.
        foreach (string element in Elements.Names)
            yield return Drawn(
                $"Built-in/Art/ground{char.ToUpperInvariant(element[0])}{element[1..]}",
                Framed,
                ["marks"],
                null,
                brush => Elements.Ground(brush, Frames.Outline(), Elements.ColourOf(element)));
        yield return Drawn(
            "Built-in/Art/glow",
            new(128, 128),
            [],
            null,
            brush => brush.Glow(64, 64, 64, SKColors.White, 1, SKBlendMode.SrcOver));
        yield return Drawn("Built-in/Art/shadow", new(256, 48), [], null, brush => brush.Ground(128, 24, 128, 24, .6f));
        yield return Drawn(
            "Built-in/Art/rays",
            new(400, 400),
            [],
            null,
            brush =>
            {
                // The second pass strengthens the first where its paint is partly clear. The fade
                // then runs from whole at the middle to nothing at 200, and clamping clears the
                // corners beyond, so it has to come last.
                brush.Rays(200, 200, 200, SKColors.White, 14);
                brush.Rays(200, 200, 200, SKColors.White, 14);
                using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn };
                fade.Shader = SKShader.CreateRadialGradient(
                    new(200, 200),
                    200,
                    [SKColors.White, SKColors.Transparent],
                    SKShaderTileMode.Clamp);
                brush.Canvas.DrawPaint(fade);
            });
    }

    static IEnumerable<Recipe> Large()
    {
        string[] sources = ["posters/TitleArt.cs", "posters/Portraits.cs", "places", "people", "icons"];
        foreach (var (name, place) in Places.All)
            yield return Scene($"Built-in/Places/{name}", place, []);
        yield return Drawn("Built-in/Art/appIcon", new(128, 128), sources, null, TitleArt.AppIcon);
        yield return Drawn("Built-in/Art/lamp", new(420, 420), sources, null, TitleArt.HangingLamp);
        foreach (string language in Words.Languages)
        {
            yield return Drawn(
                $"Built-in/Art/logo_{language}",
                new(Places.Width, TitleArt.LogoHeight),
                sources, null,
                brush => TitleArt.Logo(brush, language));
        }
        // Cautions get one picture more than there are languages, caution_both, while logos are
        // drawn for real languages alone.
        foreach (string language in Words.Languages.Append(TitleArt.BothLanguages))
        {
            yield return Scene(
                $"Built-in/Art/caution_{language}",
                Places.All["curtain"],
                sources,
                World.Who("docket"),
                brush => TitleArt.Caution(brush, language));
        }
    }
}
