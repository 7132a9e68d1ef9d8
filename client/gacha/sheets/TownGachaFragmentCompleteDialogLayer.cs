using Korvane.Common;

namespace Korvane.Town.Gacha;

/// <summary>Asks whether to draw although the player has all the stubs of the featured one that they can use.</summary>
public sealed class TownGachaFragmentCompleteDialogLayer : ViewLayer<TownGachaFragmentCompleteDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonPushButton checkBox = null!;
    public Text fragmentCompleteText = null!;

    bool isOk;

    protected override void InitializeOnce()
    {
        checkBox.Node.SetActive(Properties.EnableCheckBox);
        fragmentCompleteText.SetLocalizationKey(
            Properties.IsMemoria ? "TownGachaConfirmDialogLayer-MemoriaFragmentComplete" : "TownGachaConfirmDialogLayer-FragmentComplete");
        dialog.OnAnswer(ButtonType.Normal1, Accept);
        dialog.OnClosed.AddListener(() => CloseView(Properties.IsSkipConsumptionConfirm
            ? new PopConsumptionConfirmProperties { IsSelectedExecution = isOk, EnableCheckBox = true }
            : new PopCommonDialogProperties
            {
                ViewName = Properties.ViewName,
                ClickButtonType = isOk ? ViewButtonType.Primary : ViewButtonType.Back,
            }));
        dialog.Open();
    }

    void Accept()
    {
        isOk = true;
        if (Properties.EnableCheckBox)
        {
            const string ListKey = PlayerPrefsKeys.SkipGachaFragmentCompleteLineupIds;
            var todayKey =
                string.Format(PlayerPrefsKeys.SkipGachaFragmentCompleteTodayKey, Properties.LineupId, WorldSettings.CurrentWorldId);
            Settings.SetString(todayKey, checkBox.IsOn ? ServerDateTime.Now.ToISOString() : "");
            PlayerPrefsJson.SetPrefsList<int>(ListKey, [.. PlayerPrefsJson.GetPrefsList<int>(ListKey), Properties.LineupId]);
        }
        dialog.Close();
    }
}

public sealed class TownGachaFragmentCompleteDialogProperties : Properties
{
    /// <summary>Comes back in the answer.</summary>
    public string? ViewName { get => Get<string>("KeyViewName"); set => Set("KeyViewName", value); }

    public int LineupId { get => Get<int>("KeyLineupId"); set => Set("KeyLineupId", value); }
    public bool IsMemoria { get => Get<bool>("KeyIsMemoria"); set => Set("KeyIsMemoria", value); }

    /// <summary>It answers like the question before paying, in whose place it stands.</summary>
    public bool IsSkipConsumptionConfirm
    {
        get => Get<bool>("KeyIsSkipConsumptionConfirm");
        set => Set("KeyIsSkipConsumptionConfirm", value);
    }

    public bool EnableCheckBox { get => Get<bool>("KeyEnableCheckBox"); set => Set("KeyEnableCheckBox", value); }
}
