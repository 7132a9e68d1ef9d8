using Korvane.Common;

namespace Korvane.Town.Gacha;

/// <summary>The question before paying, with what is left in the boxes. It is asked and answered like any other.</summary>
public sealed class TownGachaSharedBoxConfirmDialogLayer : CommonConsumptionConfirmDialogLayer
{
    public SharedBoxShelf shelf = null!;

    protected override void InitializeOnce()
    {
        var boxes = Properties.As<GachaSharedBoxConfirmProperties>();
        shelf.Setup(boxes.SharedBoxes, boxes.IsGenesisGacha);
        base.InitializeOnce();
    }
}

/// <summary>What it holds beyond a <see cref="ConsumptionConfirmProperties"/>.</summary>
public sealed class GachaSharedBoxConfirmProperties : Properties
{
    public GachaSharedBoxGachaSharedBox[] SharedBoxes
    {
        get => Get<GachaSharedBoxGachaSharedBox[]>("KeySharedBoxes", []);
        set => Set("KeySharedBoxes", value);
    }

    public bool IsGenesisGacha { get => Get<bool>("KeyIsGenesisGacha"); set => Set("KeyIsGenesisGacha", value); }
}
