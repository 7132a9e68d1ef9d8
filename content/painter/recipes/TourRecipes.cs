namespace Korvane.Painter;

/// <summary>The places of On Tour, by the ids of its areas.</summary>
static class TourRecipes
{
    static readonly string[] Stops = ["market", "hill", "pier"];

    public static IEnumerable<Recipe> All() =>
        Stops.Select((place, index) => Easel.Scene($"Textures/Tour/{index + 1}", Places.All[place], []));
}
