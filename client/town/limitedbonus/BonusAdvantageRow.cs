namespace Korvane.Town.LimitedBonus;

/// <summary>An element or a weapon, and how much more damage it does. Without a bonus it hides.</summary>
public sealed class BonusAdvantageRow : Component
{
    public Icon icon = null!;
    public Text nameText = null!;
    public Text rateText = null!;

    public void Setup(Sprite? mark, string name, float rate)
    {
        Node.SetActive(rate > 0);
        icon.Picture = mark;
        nameText.Set(name);
        rateText.Set(rate);
    }
}
