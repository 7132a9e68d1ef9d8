/*
 * Lists the pictures of each actor: large portraits, thumbnail, figure, written names and banner,
 * with further outfits, a pose and faces for performers. All runs Of over World.Actors and then
 * Extras over World.Performers. Both build recipes, partly through the small helpers below, that
 * pair an output path with source files, a value and a painting delegate. AuditionRecipes uses
 * SourcesOf too.
 */
using static Korvane.Painter.Easel;

namespace Korvane.Painter;

/// <summary>The pictures of performers and Strays, by their numbers.</summary>
static class ActorRecipes
{
    /// <summary>The skin id of the other outfit.</summary>
    const string Gala = "1";

    public static IEnumerable<Recipe> All() => World.Actors.SelectMany(Of).Concat(World.Performers.SelectMany(Extras));

    /// <summary>
    /// With no actors this is just the five shared files; with several, the Sources of each are
    /// appended in turn, and a file they have in common appears again.
    /// </summary>
    public static string[] SourcesOf(params Actor[] actors) =>
        [
            "world/Actor.cs", "world/Performer.cs", "world/Stray.cs", "posters/Portraits.cs", "marks/Elements.cs",
            .. actors.SelectMany(actor => actor.Sources),
        ];

    /// <summary>
    /// This method hides the Of that Easel brings in through using static, so the recipes here have
    /// to write Easel.Of in full.
    /// </summary>
    static IEnumerable<Recipe> Of(Actor actor) =>
        [
            Large(actor, "AvatarLarge", Mood.Normal),
            Large(actor, "AvatarLargeBreak", Mood.Hurt),
            Thumbnail(actor, $"{actor.Number}"),
            Easel.Of(
                $"Figures/{actor.Number}/{actor.Number}",
                [.. SourcesOf(actor), "posters/Rigs.cs"],
                actor,
                () => Rigs.Paint(actor, Broad)),
            .. from language in Words.Languages
                select Drawn(
                    $"Textures/CharacterName/{actor.Number}_{language}",
                    Posters.NameSize,
                    ["posters/Posters.cs", "marks/Elements.cs"],
                    (actor.Name, actor.Element),
                    brush => Posters.Name(brush, actor, language)),
            Drawn(
                $"Textures/Banner/{actor.Number}.image",
                Posters.BannerSize,
                [.. SourcesOf(actor), "posters/Posters.cs"],
                actor,
                brush => Posters.Banner(brush, actor)),
        ];

    /// <summary>
    /// Suffixes keep these file names apart from those in Of: _1 for the other outfit, Strike for
    /// the pose and the mood's name for faces.
    /// </summary>
    static IEnumerable<Recipe> Extras(Performer performer) =>
        [
            Large(performer.InOtherOutfit(), $"AvatarLarge_{Gala}", Mood.Normal),
            Large(performer.InOtherOutfit(), $"AvatarLargeBreak_{Gala}", Mood.Hurt),
            Large(performer with { Pose = Pose.Strike }, "AvatarLargeStrike", Mood.Normal),
            Thumbnail(performer.InOtherOutfit(), $"{performer.Number}_{Gala}"),
            Face(performer, Mood.Happy),
            Face(performer, Mood.Sad),
            Face(performer, Mood.Shocked),
            Drawn(
                $"Textures/CharacterThumbnail/{performer.Number}",
                new(96, 96),
                SourcesOf(performer),
                performer,
                brush => Portraits.Thumbnail(brush, performer, Shape.Circle(48, 48, 47))),
        ];

    static Recipe Large(Actor actor, string name, Mood mood) =>
        Easel.Of(
            LargePath(actor, name),
            SourcesOf(actor),
            actor,
            () => new(Portraits.Large(Broad, brush => actor.Draw(brush, mood)), Broad));

    static Recipe Face(Actor actor, Mood mood) =>
        Easel.Of(LargePath(actor, $"AvatarFace_{mood}"), SourcesOf(actor), actor, () => new(Portraits.Face(actor, mood, Broad), Broad));

    static Recipe Thumbnail(Actor actor, string name) =>
        Drawn(
            $"Textures/AvatarThumbnail/{name}",
            new(128, 128),
            SourcesOf(actor),
            actor,
            brush => Portraits.Thumbnail(brush, actor, Shape.Box(2, 2, 124, 124, 19)));

    /// <summary>
    /// For an actor numbered 12, the name AvatarLarge gives Textures/AvatarLarge/12/12_AvatarLarge.
    /// </summary>
    static string LargePath(Actor actor, string name) => $"Textures/AvatarLarge/{actor.Number}/{actor.Number}_{name}";
}
