/*
 * Returns all tags to a pool created on first use, then takes one per name, so each Setup replaces
 * the last.
 */
namespace Korvane.Town.Member;

/// <summary>Words on tags, side by side.</summary>
public sealed class UnitTagList : Component
{
    [Below, Prototype] public UnitTagIcon tagTemplate = null!;

    ComponentPool Pool => field ??= new(tagTemplate);

    public void Setup(IEnumerable<string> names)
    {
        Pool.ReturnAll();
        foreach (var name in names)
            Pool.Get<UnitTagIcon>().nameText.Value = name;
    }
}
