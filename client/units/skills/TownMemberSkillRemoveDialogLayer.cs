/*
 * Lets the player tick skills in a model, asks for confirmation in a second layer and then sends
 * the request to forget them. Clicks change the model first, and Refresh then redraws the cells,
 * texts and button from it. The request goes out when the confirmation pops with a yes, and its
 * response fills the answer that this layer hands back on closing.
 */
using Korvane.Town.Breed;

namespace Korvane.Town.Member.Skill;

/// <summary>
/// Picks knacks to forget, which makes a new one likelier in the next Duet. It holds the state "changed" once one is ticked.
/// </summary>
public sealed class TownMemberSkillRemoveDialogLayer : ViewLayer<MemberSkillRemoveProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text acquiredPassiveSkillCountText = null!;
    public Text acquirePassiveSkillProbabilityText = null!;
    [Below, Prototype] public MemberSkillRemoveCell cellTemplate = null!;
    public string notSelectRemoveCellLocalizationKey = "TownMemberSkillRemoveDialogLayer-ExplainLabel";

    /// <summary>
    /// UpdatedUnit stays null unless a response came back, which is how the layer below tells a
    /// cancel from a removal.
    /// </summary>
    readonly PopMemberSkillRemoveProperties answer = new();
    MemberSkillRemoveModel model = null!;
    /// <summary>
    /// In the same order as the model's RemovablePassiveSkills, because Refresh pairs the two by
    /// position.
    /// </summary>
    MemberSkillRemoveCell[] cells = [];

    protected override void InitializeOnce()
    {
        // The caller must supply a unit, and the price table must have a first row; neither is
        // checked here.
        var unit = Properties.Unit!;
        model = new(unit.GetPassiveSkillAcquiredNumberByBreed(), [.. unit.character.GetRemovablePassiveSkills()],
            MasterDataManager.Current.PassiveSkillForgettingItemSetting[0]);
    }

    protected override void OnLayerAppearOnce()
    {
        var pool = new ComponentPool(cellTemplate);
        cells = Array.ConvertAll(model.RemovablePassiveSkills, skill =>
        {
            var cell = pool.Get<MemberSkillRemoveCell>();
            cell.Setup(skill);
            cell.checkButton!.OnClickUp.AddListener(() => OnClickCell(skill));
            return cell;
        });
        dialog.OnAnswer(ButtonType.Normal1, OnClickForget);
        // Runs for a cancel as well as after a removal, so the answer has to be complete before
        // the dialog closes.
        dialog.OnClosed.AddListener(() => this.CloseWithWallet(answer));
        dialog.Open();
    }

    protected override void OnLayerAppear()
    {
        Refresh();
        // Published on each appearance rather than once, so the wallet bar shows the price item
        // again after the confirmation layer has gone.
        Broker.Default.Publish(new ActiveWalletBar(IsActive: true, [new(model.ForgetItem.ItemType, model.ForgetItem.ItemId)]));
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // A no leaves the ticks in the model, so the player can go on choosing.
        if (properties is not PopMemberSkillRemoveConfirmProperties { IsConfirmOk: true })
            return;
        var request = new UnitPassiveSkillForgetRequest
        {
            player_sub_unit_id = Properties.Unit!.id,
            target_passive_skill_ids = Array.ConvertAll(model.RemovePassiveSkills, skill => skill.Id),
            consume_item_info =
                new() { type = (int)model.ForgetItem.ItemType, id = model.ForgetItem.ItemId, quantity = model.ItemQuantity },
        };
        this.Send(request, response =>
        {
            // Stored before Close, since the OnClosed handler hands this object over.
            answer.UpdatedUnit = response.player_sub_unit;
            dialog.Close();
        });
    }

    void Refresh()
    {
        foreach (var (cell, skill) in cells.Zip(model.RemovablePassiveSkills))
        {
            // The tick is written from the model with events ignored, so that redrawing does not
            // count as a click.
            cell.checkButton!.SetStateOn(model.IsChecked(skill), isIgnoreEvent: true);
            cell.checkButton.SetColor(model.IsEnabled(skill));
        }
        // Counts the removable skills left, while the probability below starts from the number
        // acquired by breeding. With 5 cells, 3 acquired and 2 ticked, the text shows 3 and the
        // probability is worked out for 1.
        acquiredPassiveSkillCountText.Set(cells.Length - model.PassiveSkillRemoveCount);
        acquirePassiveSkillProbabilityText.Set(BreedPassiveSkillUtility.CalculateAcquireProbability(model.AcquiredNumberAfter));
        Node.SetState("changed", model.PassiveSkillRemoveCount > 0);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, model.PassiveSkillRemoveCount > 0);
    }

    void OnClickCell(PassiveSkillData skill)
    {
        if (!model.TryToggle(skill))
        {
            // TryToggle fails here because one of the limits is reached. If both are, the lack of
            // items is the one reported.
            var key = model.IsMaxRemoveCountForItem ? "InsufficientItem" : "ForgetSkill-MaxRemovableToast";
            this.ShowLocalizationFormatToast(key, model.ForgetItem.ItemType.ToName(model.ForgetItem.ItemId));
        }
        Refresh();
    }

    void OnClickForget()
    {
        // The button is merely coloured as inactive when nothing is ticked, so an empty choice can
        // still arrive here and gets an explanation.
        if (model.PassiveSkillRemoveCount == 0)
        {
            this.ShowLocalizedToast(notSelectRemoveCellLocalizationKey);
            return;
        }
        ViewDirector.Push("TownMemberSkillRemoveConfirm", new MemberSkillRemoveConfirmProperties
        {
            RemovePassiveSkills = model.RemovePassiveSkills,
            ItemType = model.ForgetItem.ItemType,
            ItemId = model.ForgetItem.ItemId,
            ItemQuantity = model.ItemQuantity,
        });
    }
}

public sealed class MemberSkillRemoveCell : Component
{
    public SkillIcon skillIcon = null!;
    public Text nameText = null!;
    public Text descriptionText = null!;
    public CommonPushButton? checkButton;

    public void Setup(PassiveSkillData skill)
    {
        skillIcon.Setup(SkillIcon.Type.Passive, skill.Id);
        (nameText.Value, descriptionText.Value) = (skill.Name, skill.Text);
    }
}
