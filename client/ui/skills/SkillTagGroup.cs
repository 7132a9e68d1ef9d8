/*
 * Shows one pooled tag for each parameter given. Setup returns the tags of the last call to the
 * pool before it takes new ones, and hides the group when the array is empty; plain strings are
 * first wrapped as coloured parameters.
 */
namespace Pellox.Common;

/// <summary>The traits of a skill, side by side.</summary>
public sealed class SkillTagGroup : Component
{
    [Below, Prototype] public SkillTag tagTemplate = null!;

    ComponentPool Pool => field ??= new(tagTemplate);

    public void Setup(string[] tags) => Setup(Array.ConvertAll(tags, tag => new SkillTag.Parameter(tag, IsEnabledColor: true)));

    public void Setup(SkillTag.Parameter[] tags)
    {
        Node.SetActive(tags.Length > 0);
        Pool.ReturnAll();
        foreach (var tag in tags)
            Pool.Get<SkillTag>().Setup(tag);
    }

    public void Hide() => Node.SetActive(false);
}

public sealed class SkillTag : Component
{
    [Below] public Text tagText = null!;

    public void Setup(string localizedTag) => Setup(new Parameter(localizedTag, IsEnabledColor: true));

    public void Setup(Parameter parameter)
    {
        tagText.Value = parameter.LocalizedTag;
        // Set both ways, so that a pooled tag drops the grey of its former use.
        Node.SetState(States.Grey, !parameter.IsEnabledColor);
    }

    public sealed record Parameter(string LocalizedTag, bool IsEnabledColor);
}
