namespace Korvane.Painter;

/// <summary>Every picture of the game.</summary>
public static class Recipes
{
    public static IEnumerable<Recipe> BuiltIn => BuiltInRecipes.All();
}
