/*
 * Shows what a tub still holds and asks the player whether to leave it. Only the confirming button
 * sets CanReset in the answer, which is handed back once the dialog has closed.
 */
namespace Pellox.Town.LimitedGacha;

/// <summary>Asks whether to leave what is still in a tub, and go on to the next.</summary>
public sealed class TownLimitedGachaResetConfirmDialogLayer : ViewLayer<TownLimitedGachaResetConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public LimitedGachaLineupDetail lineupDetail = null!;

    readonly PopTownLimitedGachaResetConfirmProperties answer = [];

    protected override void InitializeOnce()
    {
        // Without a tub in the bag an empty one is shown, so that the setup has something to read.
        lineupDetail.Setup(Properties.SelectDetailModel ?? new(new()));
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // Must come before Close, since closing hands the answer back.
            answer.CanReset = true;
            dialog.Close();
        });
        this.OpenUntilClosed(dialog, answer);
    }
}

public sealed class TownLimitedGachaResetConfirmProperties : Properties
{
    public LimitedGachaDetailModel? SelectDetailModel
    {
        get => Get<LimitedGachaDetailModel>("KeySelectDetailModel");
        set => Set("KeySelectDetailModel", value);
    }
}

public sealed class PopTownLimitedGachaResetConfirmProperties : Properties
{
    public bool CanReset { get => Get<bool>("KeyCanReset"); set => Set("KeyCanReset", value); }
}
