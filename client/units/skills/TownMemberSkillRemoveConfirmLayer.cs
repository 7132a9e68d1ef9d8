/*
 * Shows the chosen skills and the total cost, both worked out by the layer that pushed it, and
 * sends nothing itself. The yes or no goes back in one answer object, on which the caller acts
 * when it resumes.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Member.Skill;

/// <summary>The last look at the knacks that are to be forgotten, and what it takes.</summary>
public sealed class TownMemberSkillRemoveConfirmLayer : ViewLayer<MemberSkillRemoveConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    [Below, Prototype] public MemberSkillRemoveCell cellTemplate = null!;
    public Price price = null!;
    public Text commentText = null!;

    protected override void OnLayerAppearOnce()
    {
        var pool = new ComponentPool(cellTemplate);
        foreach (var skill in Properties.RemovePassiveSkills)
            pool.Get<MemberSkillRemoveCell>().Setup(skill);
        price.SetupCost(Properties.ItemQuantity, Properties.ItemType, Properties.ItemId);
        commentText.Set(Properties.ItemType.ToName(Properties.ItemId));

        // Shared by the button handler and the closing of the dialog, so the flag has to be set
        // before Close is called.
        var answer = new PopMemberSkillRemoveConfirmProperties();
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            answer.IsConfirmOk = true;
            dialog.Close();
        });
        this.OpenUntilClosed(dialog, answer);
    }
}
