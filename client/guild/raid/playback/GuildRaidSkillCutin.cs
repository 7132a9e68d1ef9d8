/*
 * Plays one pull's cut-in with its avatar, damage and sound; GuildRaidBattle calls Play and polls
 * IsDone.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>One side's pull. It holds the state critical.</summary>
public sealed class GuildRaidSkillCutin : Component
{
    public Timeline timeline = null!;
    public AvatarLargeMask avatarImage = null!;
    public Text appealValue = null!;

    /// <summary>
    /// Also true for a side that has not been played, so a turn with a single pull does not wait
    /// for the right one.
    /// </summary>
    public bool IsDone => !timeline.IsPlaying;

    public void Play(int subUnitId, bool isCritical, long value)
    {
        timeline.Replay();
        avatarImage.Setup(subUnitId);
        appealValue.Set(value);
        Node.SetState("critical", isCritical);
        (isCritical ? SeType.CutinCriticalGuildRaid : SeType.CutinGuildRaid).Play();
    }
}
