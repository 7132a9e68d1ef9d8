namespace Korvane.Town.Gacha.Top;

/// <summary>The frames that a gacha can bring.</summary>
public sealed class GachaPickupProvideRarity : Component
{
    public List<Parameter> parameters = [];

    public void Setup(params AvatarRarity[] rarities) =>
        parameters.ForEach(mark => mark.Target?.SetActive(rarities.Contains(mark.AvatarRarity)));

    public sealed class Parameter
    {
        public AvatarRarity AvatarRarity { get; set; }
        public Node? Target { get; set; }
    }
}
