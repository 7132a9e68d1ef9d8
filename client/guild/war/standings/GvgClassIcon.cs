namespace Pellox.Town.Live.Gvg;

/// <summary>The emblem of a league. It holds the state of the class group, and is hidden for none.</summary>
public sealed class GvgClassIcon : Component
{
    public void Setup(GvgClassType type) => Setup(type == 0 ? 0 : type.ToClassGroupType());

    public void Setup(GvgClassGroupType group)
    {
        Node.SetActive(group != 0);
        if (group != 0)
            Node.SetStateOf(group);
    }
}
