/*
 * Numbers its members from 1 on, so inserting one in the middle shifts those after it.
 */
namespace MasterData;

public enum EventTagType { no_setting = 1, notice, in_opening_period }
