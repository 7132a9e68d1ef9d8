namespace Pellox.Common;

/// <summary>A coin for each try; those that are spent are grey.</summary>
public sealed class Tries : Component
{
    [Prototype] public Node coin = null!;

    /// <summary>The spent ones stand on the left.</summary>
    public bool emptiesFromLeft;

    readonly List<Node> coins = [];

    public void Setup(int left, int all)
    {
        while (coins.Count < all)
            coins.Add(coin.Copy(Node));
        foreach (var (index, each) in coins.Index())
        {
            each.SetActive(index < all);
            each.SetState(States.Grey, emptiesFromLeft ? index < all - left : index >= left);
        }
    }
}
