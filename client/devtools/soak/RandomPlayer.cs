namespace Pellox.Development;

/// <summary>Chooses what to press next, for the soak in the running game and for that of the tour.</summary>
public sealed class RandomPlayer(Random random)
{
    readonly Dictionary<string, int> presses = [];

    /// <summary>Everything that answers the pointer and shows.</summary>
    public static List<Node> Pressables(Func<Node, bool> isReachable) =>
    [
        .. Scenes.FindAll<Component>().Where(component => component is IClickHandler or IPressHandler or IDragHandler)
            .Select(component => component.Node).Distinct()
            .Where(node => node.ActiveInHierarchy && node.GetAbove<TapBlocker>() is null && isReachable(node)),
    ];

    /// <summary>The developers' own controls are no part of the game, and their mishaps log errors on purpose.</summary>
    public static bool IsIgnored(Node node) => node.Name == "Mishap" || node.GetAbove<DebugPanel>() is not null;

    /// <summary>Of a few, the one pressed least, so that the far corners are reached too.</summary>
    public Node? Choose(List<Node> pressables)
    {
        if (pressables.FindAll(node => !IsIgnored(node)) is not [_, ..] all)
            return null;
        var chosen = Enumerable.Range(0, 3).Select(_ => all[random.Next(all.Count)]).MinBy(node => presses.GetValueOrDefault(node.Path))!;
        presses[chosen.Path] = presses.GetValueOrDefault(chosen.Path) + 1;
        return chosen;
    }
}
