namespace Korvane.Town.Guild.GuildRaid;

/// <summary>How much fight is left in the catch. It holds the state landed.</summary>
public sealed class MissionGauge : Component
{
    public Text gaugeText = null!;
    public Gauge gaugeSlider = null!;

    public void Setup(long damage, long hp)
    {
        gaugeText.Format(damage, hp);
        gaugeSlider.Value = hp < 1 ? 0 : 1 - (float)damage / hp;
        Node.SetState("landed", damage >= hp);
    }
}
