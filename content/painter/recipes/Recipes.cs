namespace Korvane.Painter;

/// <summary>Every picture of the game.</summary>
public static class Recipes
{
    /// <summary>Paths that begin with "Built-in/" ship with the program; those that end in ".image" are delivered as plain files.</summary>
    public static IEnumerable<Recipe> All =>
    [
        .. AuditionRecipes.All(),
        .. BuiltInRecipes.All(),
        .. EventRecipes.All(),
        .. BoardRecipes.All(),
        .. ActorRecipes.All(),
        .. GalaFigureRecipes.All(),
        .. TourRecipes.All(),
        .. ThingRecipes.All(),
        .. PosterRecipes.All(),
        .. PlateRecipes.All(),
        .. GazetteRecipes.All(),
        .. MenuRecipes.All(),
        .. ShopRecipes.All(),
        .. CalendarRecipes.All(),
        .. EntranceRecipes.All(),
        .. GuildRecipes.All(),
        .. CatchRecipes.All(),
        .. FestivalRecipes.All(),
    ];

    public static IEnumerable<Movie> Movies =>
        [.. MovieRecipes.All(), .. SongMovieRecipes.All(), .. AuditionRecipes.Movies(), CatchRecipes.Movie()];

    /// <summary>For each performer's number: how far the middle of a face overlay lies from that of the large portrait, y down.</summary>
    public static IEnumerable<(int Number, SKPoint Offset)> FaceOffsets =>
        World.Performers.Select(performer =>
            (performer.Number, Portraits.FaceIn(performer) - new SKPoint(Portraits.Size / 2, Portraits.Size / 2)));
}
