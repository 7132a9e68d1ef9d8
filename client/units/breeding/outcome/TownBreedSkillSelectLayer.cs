/*
 * Lets the player keep the unit as it was or take the breeding's result, and sends the answer to
 * the server. The timeline sets the pace: SelectPause and DecidePause stop it and open one button
 * group, and Keep, Change or Cancel let it run on. Pick stores the answer, RequestBreedChoice
 * sends it, and OnChosen leads to the fragment view or out.
 */
using Korvane.Common;
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>Keep or change: the unit as it was, beside what the Duet would make of it. The timeline pauses for both steps.</summary>
public sealed class TownBreedSkillSelectLayer : ViewLayer<TownBreedSkillSelectProperties>
{
    public Timeline timeline = null!;
    public PerformerFigure figure = null!;
    public BreedUnitInfo beforeInfo = null!;
    public BreedUnitInfo afterInfo = null!;
    public BreedUnitInfo chosenInfo = null!;

    /// <summary>What can be pressed while choosing, and while deciding.</summary>
    public CanvasGroup selectGroup = null!;

    /// <inheritdoc cref="selectGroup"/>
    public CanvasGroup decideGroup = null!;

    /// <summary>The way out that appears when the server does not take the choice. The Duet then waits for the next visit.</summary>
    public CommonPushButton laterButton = null!;

    /// <summary>
    /// Keeps the pick from the first step until RequestBreedChoice reads it in the second. Before
    /// any pick it is false, which means keep.
    /// </summary>
    bool isChange;

    public void Keep() => Pick(change: false);

    public void Change() => Pick(change: true);

    /// <summary>
    /// The stored pick stays as it is until the next Keep or Change overwrites it.
    /// </summary>
    public void Cancel() => Resume();

    public void Compare() =>
        OpenSkillCompare(Properties.BeforeBreedUnitInfoModel?.BattleSkillModels.FirstOrDefault()?.BattleSkillLevel.BattleSkillId ?? 0);

    public void RequestBreedChoice() => this.Send(
        new UnitBreedChoiceRequest { is_change = isChange }, OnChosen, onGivenUp: () => laterButton.Node.SetActive(true));

    protected override void OnLayerAppearOnce()
    {
        // This comes before the pause of unit entrance and the subscriptions, so closing early
        // leaves nothing to undo.
        if (Properties is not { BeforeBreedUnitInfoModel: { } before, AfterBreedUnitInfoModel: { } after })
        {
            CloseViewWhenOnTop();
            return;
        }
        this.PauseUnitEntrance();
        laterButton.OnClickUp.AddListener(Leave);
        Broker.Default.Subscribe<UITimelineMessage>(OnTimelineMessage).AddTo(this);
        TownBroker.Current.Subscribe<ClickSkillIconMessage>(message => OpenSkillCompare(message.Id)).AddTo(this);
        figure.Setup(Properties.BaseSubUnitId);
        beforeInfo.Setup(before);
        afterInfo.Setup(after);
        AllowTaps(null);
        timeline.Play();
    }

    static void Leave()
    {
        // Without a TownMember view to return to, the stack is popped down to depth 1 instead.
        if (!ViewDirector.PopTo("TownMember"))
            ViewDirector.Pop(toDepth: 1);
    }

    void OnTimelineMessage(UITimelineMessage message)
    {
        if (message.IsMatchUIEvent("Comparison"))
            SeType.BreedSkillSelectEffectSkill.Play();
        else if (message.IsMatchUIEvent("Decide"))
            SeType.BreedSkillSelectEffectDecide.Play();
        else if (message.IsMatchUIEvent("SelectPause", "DecidePause"))
        {
            // The groups take turns: opening one closes the other, so a decision cannot be tapped
            // at the selecting step.
            AllowTaps(message.IsMatchUIEvent("SelectPause") ? selectGroup : decideGroup);
            timeline.PauseAt(message.MessageId);
        }
    }

    /// <summary>
    /// Null matches neither group and so blocks both, which keeps a second tap from resuming the
    /// timeline again while it runs.
    /// </summary>
    void AllowTaps(CanvasGroup? group)
    {
        selectGroup.SetTouchable(group == selectGroup);
        decideGroup.SetTouchable(group == decideGroup);
    }

    void Pick(bool change)
    {
        isChange = change;
        Node.SetState("change", change);
        // The timeline starts only when both models are present, and the null-forgiving operator
        // relies on that.
        chosenInfo.Setup((change ? Properties.AfterBreedUnitInfoModel : Properties.BeforeBreedUnitInfoModel)!);
        figure.Cheer();
        Resume();
    }

    void Resume()
    {
        AllowTaps(null);
        SeType.BreedSkillSelectEffectButtonTap.Play();
        timeline.Resume();
    }

    void OpenSkillCompare(long skillId)
    {
        // Icon clicks come through a shared broker, so a layer that is not active has to ignore
        // them.
        if (!IsActiveAndEnabled || Properties is not { BeforeBreedUnitInfoModel: { } before, AfterBreedUnitInfoModel: { } after })
            return;
        ViewDirector.Push("TownBreedSkillCompare", TownBreedSkillCompareProperties.Of(before, after, Properties.BaseSubUnitId, skillId));
    }

    void OnChosen(UnitBreedChoiceResponse response)
    {
        // The gain is shown and not the new total: 30 fragments before and 50 after give 20. This
        // branch replaces the view, so it returns before Leave could pop it.
        if (response.division_updated_items.FirstOrDefault(item => item.type == (int)ItemType.sub_unit_fragment) is { } stubs)
        {
            ViewDirector.Replace(1, "TownBreedDivisionEffect", new TownBreedDivisionProperties
            {
                BaseSubUnitId = stubs.id, FragmentQuantity = stubs.after_quantity - stubs.before_quantity,
            });
            return;
        }
        // The toast is published only if there is at least one item to name.
        if (response.division_updated_items.ToCommonItemListContents().ToArray() is [_, ..] items)
            Broker.Default.Publish(new ShowItemToastMessage(items, LocalizationText.Get("TownBreedSkillSelectLayer-01")));
        Leave();
    }
}
