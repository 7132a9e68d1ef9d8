/*
 * Copies a node tree in two passes. Make builds bare nodes and components and records their
 * counterparts and the range of numbers in use; SetUp then fills in values, when a reference to
 * any part of the tree can be translated. Things outside the tree stay shared. A Copier serves one
 * copy, since instances kept from an earlier one would be used again.
 */
namespace Korvane.Engine.Compiling;

/// <summary>Copies a tree. What came from a layout is set up from its plan again; what code has added keeps its public values.</summary>
sealed class Copier
{
    readonly Dictionary<object, object> counterparts = new(ReferenceEqualityComparer.Instance);

    /// <summary>The numbers that are copied.</summary>
    readonly Dictionary<Made, (int From, int To)> stretches = [];

    readonly Dictionary<Made, Made> instances = [];

    /// <summary>The copy, outside every scene.</summary>
    public Node Copy(Node original)
    {
        var copy = Make(original, isTemplate: false);
        SetUp(original);
        return copy;
    }

    public object CounterpartOf(object original) => counterparts.GetValueOrDefault(original, original);

    Node Make(Node original, bool isTemplate)
    {
        var copy = Node.Detached(original.Name, isTemplate);
        copy.SetActive(original.ActiveSelf);
        (counterparts[original], counterparts[original.Rect]) = (copy, copy.Rect);
        foreach (var component in original.ComponentSpan)
            counterparts[component] = copy.Add((Component)Kind.Of(component.GetType()).New());
        if (original.Origin is var (plan, made))
        {
            // One Made can be spread over several nodes, so its range grows to span them: 4 to 6
            // and 9 to 11 give 4 to 11.
            var (from, to) = stretches.GetValueOrDefault(made, (plan.Id, plan.LastId));
            stretches[made] = (Math.Min(from, plan.Id), Math.Max(to, plan.LastId));
        }
        foreach (var child in original.ChildSpan)
            Make(child, child.IsTemplate).SetParent(copy);
        return copy;
    }

    void SetUp(Node original)
    {
        foreach (var child in original.ChildSpan)
            SetUp(child);

        var copy = (Node)counterparts[original];
        foreach (var component in original.ComponentSpan)
        {
            if (!IsFromLayout(component))
                CopyMembers(component);
        }
        if (original.Origin is var (plan, made))
        {
            // Nodes made together share one new Made, created at the first of them that is set up.
            // Its range must be complete by then, so Make has to end first.
            if (!instances.TryGetValue(made, out var copies))
                instances[made] = copies = made.Copy(stretches[made], CounterpartOf);
            copy.Origin = new Origin(plan, copies);
            plan.SetUp(copies);
        }
        // Comes last, or the plan's rectangle values would replace the original's present ones.
        copy.Rect.PlaceLike(original.Rect);
    }

    static bool IsFromLayout(Component component) =>
        component.Node.Origin is var (plan, made) && plan.Components.Exists(recipe => made[recipe.Id] == component);

    void CopyMembers(Component original)
    {
        foreach (var member in Kind.Of(original.GetType()).Members.Where(member => member.IsWritable && !member.IsEvent))
        {
            var value = member.Get(original);
            // The copy gets a list of its own. Constants ignore the Made, so an empty one will do.
            if (member.Item is not null && value is IEnumerable items)
                value = new Items(member.Type, [.. items.Cast<object?>().Select(item => new Constant(Translate(item)))]).Make(new Made(0));
            member.Set(counterparts[original], Translate(value));
        }
    }

    object? Translate(object? value) => value is null ? null : CounterpartOf(value);
}
