namespace Pellox.Common;

/// <summary>A dot for each page. That of the current page is in the state on.</summary>
public sealed class Lamps : Component
{
    [Below, Prototype] public Node basePrototype = null!;

    readonly List<Node> lamps = [];

    public void Initialize(int count)
    {
        while (lamps.Count < count)
            lamps.Add(basePrototype.Copy(Node));
        for (var i = 0; i < lamps.Count; i++)
            lamps[i].SetActive(i < count);
    }

    public void Set(int index)
    {
        for (var i = 0; i < lamps.Count; i++)
            lamps[i].SetState(States.On, i == index);
    }
}
