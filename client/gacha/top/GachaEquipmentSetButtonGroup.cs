namespace Korvane.Town.Gacha.Top;

/// <summary>Three gachas side by side, each with its own two buttons.</summary>
public sealed class GachaEquipmentSetButtonGroup : Component
{
    /// <summary>In the order of the details: advanced, beginner, standard.</summary>
    public List<GachaEquipmentSetStall> stalls = [];

    public void Setup(DetailModelBase[] details, GachaSceneType scene)
    {
        foreach (var (stall, detail) in stalls.Zip(details))
            stall.Setup(detail, scene);
    }
}

public sealed class GachaEquipmentSetStall : Component
{
    public Text nameText = null!;
    public GachaButton leftGachaButton = null!;
    public GachaButton rightGachaButton = null!;

    public void Setup(DetailModelBase detail, GachaSceneType scene)
    {
        nameText.Value = detail.GachaName;
        if (detail.PaymentModels is not [var left, var right])
        {
            Log.Error(GachaButtonGroup.WrongButtonCount);
            return;
        }
        leftGachaButton.Setup(left, scene, GachaPickupType.equipment);
        rightGachaButton.Setup(right, scene, GachaPickupType.equipment);
    }
}
