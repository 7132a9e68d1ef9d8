/*
 * Numbers the chat tabs from 1, so a default value matches no tab.
 */
namespace Pellox.Common.Chat;

public enum ChatTabType { World = 1, All, RaidEventUniversal, Guild }
