/*
 * The choices of the information menu: everything, or one of three kinds.
 */
namespace Korvane.Town.Information;

public enum InformationMenuType { All, EventCampaign, Update, Important }
