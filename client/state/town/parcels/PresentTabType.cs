/*
 * The tabs of the present box, each with its own list.
 */
namespace Korvane.Town.Present;

public enum PresentTabType { Important, NoDeadline, HasDeadline }
