/*
 * Prepares the skill dialog when the layer first appears. The active skill tabs are filled at
 * once, each taking its index as the slot, while the passive tab waits until it is opened. The
 * dialog itself is opened last, when its listeners are already in place.
 */
using Korvane.Town.Member;

namespace Korvane.Town.Breed;

/// <summary>What a breeding may do to the base unit's skills: a tab for each active skill, and one for the passive ones.</summary>
public sealed class TownBreedSkillListLayer : ViewLayer<TownBreedSkillListProperties>
{
    public CommonUniqueDialog dialog = null!;
    [Below] public List<BreedActiveSkillTab> activeSkillTabs = [];
    public BreedPassiveSkillTab passiveSkillTab = null!;

    protected override void OnLayerAppearOnce()
    {
        foreach (var (slot, tab) in activeSkillTabs.Index())
            tab.Setup(Properties.BaseUnit, Properties.PartnerUnit, slot);
        dialog.OnTabChanged.AddListener((index, isOn) =>
        {
            // The passive tab comes right after the active ones: with two of those, its index is
            // 2. SetupOnce lets later visits pass.
            if (isOn && index == activeSkillTabs.Count)
                passiveSkillTab.SetupOnce(Properties.BaseUnit, Properties.PartnerUnit);
        });
        dialog.OnAnswer(ButtonType.Normal2, () =>
            ViewDirector.Push("CommonHelpDialog",
                new CommonHelpDialogProperties { TopViewName = View?.Name, FocusType = HelpFocusType.Sorvine }));
        TownBroker.Current.Subscribe<ClickSkillIconMessage>(Explain).AddTo(this);
        this.OpenUntilClosed(dialog);
    }

    // The rows of passive skills explain themselves.
    void Explain(ClickSkillIconMessage message)
    {
        if (!IsActiveAndEnabled || message.SkillLevel is null)
            return;
        // A message that names no unit is shown as the base unit's.
        ViewDirector.Push("TownMemberSkillDialog", new MemberSkillProperties
        {
            TabType = SkillTabType.ActiveSkill, BattleSkillLevel = message.SkillLevel, Unit = message.Unit ?? Properties.BaseUnit,
        });
    }
}
