/*
 * Setup writes the name straight into the text, and Name reads it back from there, keeping no
 * copy.
 */
namespace Pellox.Common;

/// <summary>A name, perhaps with a star.</summary>
public sealed class NameShort : Component
{
    [Below] public Text nameText = null!;
    public Node star = null!;

    public string Name => nameText.Value;

    public void Setup(string name, bool activeStar)
    {
        nameText.Value = name;
        star.SetActive(activeStar);
    }
}
