/*
 * Lists the units that may partner the base unit and hands back the chosen one through
 * popProperties when the dialog closes. All candidates are gathered once in models; viewModels is
 * the filtered and sorted part on show, and cell indexes refer to it. A resting unit takes a
 * longer way: Choose opens a coin dialog, OnLayerResumeFrom sends the recovery request once that
 * is confirmed, and ShowRecovered redraws the list and reports the cost.
 */
using Korvane.Common;
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>Chooses the partner. A click on one who is resting offers to end the rest.</summary>
public sealed class TownBreedPartnerSelectLayer : ViewLayer<BreedPartnerSelectProperties>
{
    const string Texts = "TownBreedPartnerSelectLayer-";

    public CommonUniqueDialog dialog = null!;
    public CommonAvatarThumbnailList list = null!;
    public SortFilterBar tools = null!;

    /// <summary>
    /// This instance is handed over when the dialog opens, before anyone is chosen. Choose
    /// therefore has to fill it and not replace it.
    /// </summary>
    readonly PopBreedPartnerSelectProperties popProperties = new();
    BreedPartnerSelectModel[] models = [];
    BreedPartnerSelectModel[] viewModels = [];
    /// <summary>
    /// Remembers who was clicked while the coin dialog is on top, for OnLayerResumeFrom to read.
    /// </summary>
    UnitPlayerSubUnit? selected;

    protected override void InitializeOnce()
    {
        models = [..
            from unit in EntityRepository.Get<PlayerUnitEntity>().SubUnits
            where unit.id != Properties.BasePlayerSubUnitId && unit.character.IsSelectableBreedPartner
            select new BreedPartnerSelectModel(unit)];
        // The cast throws for any other cell type, so the list's cells have to be
        // BreedPartnerSelectCell.
        list.OnCustomizeCellUpdated += (index, cell) => ((BreedPartnerSelectCell)cell).Setup(viewModels[index]);
        // A filter is counted against models and not viewModels, so units hidden by the present
        // filter are counted as well.
        tools.Initialize(
            "TownBreedPartnerSelect", () => UpdateList(), by => UnitSortFilter.ExecuteFilter(models, by).Count(), () => models.Length);
        Broker.Default.Subscribe<AvatarThumbnailClickMessage>(message => WhenShown(message.PlayerSubUnitId, Choose)).AddTo(this);
        // Read-only, for the stubs that would pay for an invitation may have been chosen for the Duet.
        Broker.Default.Subscribe<AvatarThumbnailHoldMessage>(message => WhenShown(message.PlayerSubUnitId, unit => ViewDirector.Push(
            "TownMemberSubUnitDetail",
            new TownMemberSubUnitDetailProperties { SubUnitAvatarId = unit.character.avatar_id, IsDisableCreateUnit = true })))
            .AddTo(this);
    }

    protected override void OnLayerAppearOnce()
    {
        this.OpenUntilClosed(dialog, popProperties);
        UpdateList();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is not PopCommonCoinConfirmDialogProperties { IsOk: true })
            return;
        // The rest is checked again, since it may have ended after Choose opened the dialog. No
        // request goes out then; a toast and a redraw follow.
        if (selected?.BreedRecord is { IsCoolDown: true } record)
        {
            this.Send(new UnitBreedFullRecoverCooldownRequest
            {
                consume_item_info = new() { type = (int)ItemType.hime, quantity = record.CoolDownCostQuantity },
                current_item_info = new() { type = (int)ItemType.hime, quantity = ItemType.hime.ToPossession() },
                player_sub_unit_id = record.id,
            }, ShowRecovered);
            return;
        }
        this.ShowLocalizedToast($"{Texts}CoolDownToast");
        UpdateList(isResetScrollPosition: false);
    }

    /// <summary>
    /// The topic is the middle of each text key: "RecoveryCoolDown" gives
    /// "TownBreedPartnerSelectLayer-RecoveryCoolDownTitleMessage". A new topic needs title, confirm
    /// and comment texts. The warning is added after formatting, so braces in it are not read as
    /// placeholders.
    /// </summary>
    static void PushCoinDialog(string topic, long quantity, bool isCompleted, string warning = "") =>
        ViewDirector.Push("CommonCoinConfirmDialog", new CommonCoinConfirmDialogProperties
        {
            TitleLocalization = $"{Texts}{topic}TitleMessage",
            ConfirmMessage = LocalizationText.Format($"{Texts}{topic}ConfirmMessage", quantity) + warning,
            AddCommentLocalizations = [$"{Texts}{topic}AddCommentMessage"],
            Quantity = quantity,
            IsCompleted = isCompleted,
        });

    /// <summary>
    /// Clicks and holds come through a shared broker, so they count only while this layer is active
    /// and only for units among its candidates.
    /// </summary>
    void WhenShown(int playerSubUnitId, Action<UnitPlayerSubUnit> act)
    {
        if (IsActiveAndEnabled && Array.Find(models, model => model.PlayerSubUnit.id == playerSubUnitId) is { } model)
            act(model.PlayerSubUnit);
    }

    void UpdateList(bool isResetScrollPosition = true)
    {
        var sort = tools.Sort;
        viewModels = [.. UnitSortFilter.ExecuteSortFilter(models, tools.Filter, sort)];
        // Rest, grey state and sort value are worked out anew for the units on show at each
        // update, so the list has to be updated after a rest ends.
        Array.ForEach(viewModels, model => model.UpdateModel(sort));
        list.Setup(Array.ConvertAll(viewModels, model => model.ThumbnailModel), models.Length, isResetScrollPosition);
    }

    void Choose(UnitPlayerSubUnit unit)
    {
        selected = unit;
        if (unit.BreedRecord is { IsCoolDown: true } record)
        {
            var warning = record.IsMaxBredCount
                ? $"\n{LocalizationText.Format($"{Texts}SpentVoice", record.BreedCoolDown?.RequiredGaugeRecoveryHimeQuantity)}"
                : "";
            PushCoinDialog("RecoveryCoolDown", record.CoolDownCostQuantity, isCompleted: false, warning);
        }
        else
        {
            // The id has to be set before Close, which ends the dialog that hands popProperties
            // back.
            popProperties.SelectedPlayerSubUnitId = unit.id;
            dialog.Close();
        }
    }

    void ShowRecovered(UnitBreedFullRecoverCooldownResponse response)
    {
        UpdateList(isResetScrollPosition: false);
        // The cost is taken from the server's answer and not from the price offered: an entry
        // going from 300 to 250 adds 50. Items of other types are left out.
        var spent = response.updated_items.Where(item => ((ItemType)item.type).IsHime())
            .Sum(item => item.before_quantity - item.after_quantity);
        PushCoinDialog("RecoveredCoolDown", spent, isCompleted: true);
    }
}
