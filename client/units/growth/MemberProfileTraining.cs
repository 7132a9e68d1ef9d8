namespace Korvane.Town.Member;

/// <summary>The performer who is growing: alive on the ground of their light, with their Presence and a word on how it goes.</summary>
public sealed class MemberProfileTraining : Component
{
    public PerformerGround ground = null!;
    public PerformerFigure figure = null!;
    public Text memberName = null!;
    public Text level = null!;
    public Text totalPower = null!;

    /// <summary>What the result on show adds or takes; the state "down" holds for a loss.</summary>
    public Text powerChange = null!;

    public Text words = null!;

    int characterId;
    int? shownPower;

    public void Setup(UnitPlayerSubUnit unit)
    {
        ground.Setup(unit);
        figure.Setup(unit.character.unit_id);
        memberName.Set(unit.SubUnitAvatar?.Name);
        level.Set(unit.character.unit_level);
        SetTotalPower(unit.character.total_battle_point);
        if (characterId == unit.character.character_id)
            return;
        characterId = unit.character.character_id;
        Say("touched");
    }

    public void SetTotalPower(int value) => UpdateTotalPower(value, diff: 0);

    public void UpdateTotalPower(int afterValue, int diff)
    {
        totalPower.Run(shownPower ?? afterValue, afterValue);
        shownPower = afterValue;
        powerChange.SetOrHide(diff == 0 ? null : diff);
        Node.SetState("down", diff < 0);
    }

    public void Cheer()
    {
        figure.Cheer();
        Say("level_up");
    }

    public void Sigh()
    {
        figure.Sigh();
        Say("hurt");
    }

    void Say(string cueName) => words.Set(LocalizationText.Get(VoiceExtensions.WordsKey(characterId, cueName)));
}
