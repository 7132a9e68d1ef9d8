namespace Pellox.Network.Models;

/// <summary>When the player's next team reaches a site. Kept in the settings, from where reminders are scheduled.</summary>
public sealed class MultiPvpArrivalTeamModel
{
    public int siteId;
    public string arrivalAt = "";

    public DateTimeOffset ArrivalAt => ServerDateTime.ParseOrDefault(arrivalAt);
}
