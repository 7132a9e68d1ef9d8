namespace Korvane.Painter;

/// <summary>Each performer's moving figure in the other outfit, under its number and the skin's.</summary>
static class GalaFigureRecipes
{
    // They only ever stand small on the boards.
    const float Density = .75f;

    public static IEnumerable<Recipe> All() =>
        from performer in World.Performers
        let dressed = performer.InOtherOutfit()
        select Easel.Of(
            $"Figures/{performer.Number}_1/{performer.Number}_1",
            [.. ActorRecipes.SourcesOf(dressed), "posters/Rigs.cs"],
            dressed,
            () => Rigs.Paint(dressed, Density));
}
