namespace Korvane.Engine.Compiling;

/// <summary>What a name stands for: an object, or one class on it.</summary>
sealed record Target(ObjectPlan Object, Recipe? Component)
{
    /// <summary>What an operation can be called on.</summary>
    public IEnumerable<(int Id, Type Type)> Receivers => (Component is null ? Object.Components : [Component])
        .Select(recipe => (recipe.Id, recipe.Kind.Type)).Append((Object.Id, typeof(Node)));

    /// <summary>The object or its rectangle, else the first fitting component on it or below it.</summary>
    public (ObjectPlan Object, int Id)? Fit(Type wanted)
    {
        if (wanted == typeof(Node) || wanted == typeof(Rect))
            return (Object, wanted == typeof(Node) ? Object.Id : Object.Rect.Id);
        var candidates = Component is null ? Object.All.SelectMany(plan => plan.Components) : [Component];
        return candidates.FirstOrDefault(recipe => wanted.IsAssignableFrom(recipe.Kind.Type)) is { } fit ? (Object, fit.Id) : null;
    }
}

/// <summary>A name that waits for a field.</summary>
/// <param name="Template">The object that was made of the template in which the name is written, if it is.</param>
sealed record Announcement(string Text, Line Line, Target Target, ObjectPlan? Template)
{
    /// <summary>The classes that may take it, nearest first, up to those of <paramref name="limit"/>. An object's own come last.</summary>
    public IEnumerable<Recipe> Askers(ObjectPlan? limit)
    {
        var reach = Target.Object.AndAbove.TakeWhile(above => limit is null || above != limit.Parent);
        return (Target.Component is null ? reach.Skip(1).Append(Target.Object) : reach)
            .SelectMany(above => above.Components).Where(recipe => recipe != Target.Component);
    }
}
